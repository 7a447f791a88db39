/*
 * Adds eyes, tack and jockey to a mesh builder, in the builder's axes and bound to the bones of
 * the skeleton. AddTack and AddJockey pick the pieces from the anatomy and pass each to the method
 * for its kind: straps, sheets and ropes are laid out as grids, while solids and shells are meshed
 * from a Solid and simplified. Simplified keeps those meshes for later levels, so the costly work
 * is done once for each piece. What lies on the horse follows the weights of the skin near it, and
 * some of it is raised at coarser levels.
 */
using System.Numerics;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Horse;

/// <summary>Eyes, tack and jockey: everything that is added to body and hair.</summary>
public sealed class HorseParts(HorseAnatomy anatomy, HorseSkeleton skeleton, HorseBody body)
{
    // The simpler skins cut corners, by this much for each level; what lies on them must give way.
    private const float Clearance = 0.012f;

    /// <summary>
    /// Filled by Simplified for all three levels of a piece at once, so finding level 0 means that
    /// the others are there too.
    /// </summary>
    private readonly Dictionary<(object Source, int Level), (TriangleMesh Mesh, Solid Solid)> _solids = [];

    /// <summary>
    /// Red holds the slot, green a tone around 128 and alpha the openness. A tone of -0.25 gives
    /// 64, and 0.5 is clamped to 255. Openness is not clamped, so it must lie between 0 and 1.
    /// </summary>
    public static (byte, byte, byte, byte) Colour(HorsePaint slot, float open, float tone = 0) =>
        ((byte)slot, (byte)Math.Clamp(128 + tone * 255, 0, 255), 0, (byte)(open * 255));

    /// <summary>
    /// Normal and openness are asked of the solid and not of the triangles, so a coarse mesh is
    /// still shaded like the full shape.
    /// </summary>
    public static ModelVertex Vertex(Solid solid, Vector3 point, HorsePaint slot, BoneWeights weights)
    {
        var normal = solid.Normal(point);
        return new ModelVertex { Position = point, Normal = normal, Colour = Colour(slot, solid.Openness(point, normal)), Weights = weights };
    }

    public void AddEyes(MeshBuilder mesh, int level)
    {
        // Segments around and steps from pole to pole. Level 0 makes 8 rows of 10, so 80 vertices,
        // and the coarsest 3 rows of 4, so 12. At each pole a whole row falls on one point, which
        // keeps the grid regular.
        var (around, down) = level switch { 0 => (10, 7), 1 => (5, 3), _ => (4, 2) };
        foreach (var eye in anatomy.Eyes)
        {
            int start = mesh.Vertices.Count;
            for (int row = 0; row <= down; row++)
            {
                for (int column = 0; column < around; column++)
                {
                    var (height, ring) = (MathF.Cos(row * MathF.PI / down), MathF.Sin(row * MathF.PI / down));
                    var (sin, cos) = MathF.SinCos(column * MathF.Tau / around);
                    var normal = new Vector3(ring * cos, height, ring * sin);
                    mesh.Vertices.Add(new ModelVertex
                    {
                        Position = eye.Centre + eye.Radius * normal,
                        Normal = normal,
                        Colour = Colour(HorsePaint.Eye, 1),
                        Weights = BoneWeights.Only(skeleton[eye.Name]),
                    });
                }
            }

            mesh.AddGrid(start, down + 1, around, closed: true);
        }
    }

    /// <summary>Adds all tack of one part: "head", "saddle", "wrap" and so on.</summary>
    public void AddTack(MeshBuilder mesh, string part, int level)
    {
        var tack = anatomy.Tack;
        // Parts are matched by their exact name, so "head" does not bring in "head1". Straps are
        // drawn only at level 0; the other kinds appear at all levels.
        foreach (var strap in tack.Straps.Where(strap => strap.Part == part && level == 0))
            AddStrap(mesh, strap);
        foreach (var sheet in tack.Sheets.Where(sheet => sheet.Part == part))
            AddSheet(mesh, sheet, level);
        foreach (var solid in tack.Solids.Where(solid => solid.Part == part))
            AddSolid(mesh, solid, level);
        foreach (var shell in tack.Shells.Where(shell => shell.Part == part))
            AddShell(mesh, shell, level);
    }

    public void AddJockey(MeshBuilder mesh, int level)
    {
        foreach (var solid in anatomy.Jockey.Solids)
            AddSolid(mesh, solid, level);
        AddTack(mesh, "jockey", level);
        // Ropes are not chosen by part: all of them go with the jockey, and only at level 0.
        foreach (var rope in anatomy.Tack.Ropes.Where(_ => level == 0))
            AddRope(mesh, rope);
    }

    private static HorsePaint Slot(string zone) => Enum.Parse<HorsePaint>(zone, ignoreCase: true);

    private void AddSolid(MeshBuilder mesh, HorseAnatomy.SolidData data, int level)
    {
        var solid = Solid.Melt(data.Prims);
        var skin = Simplified(data, solid, data.Grid, data.Triangles, data.TrianglesFar, level);
        // Only the saddle part is raised, by 0.012 at level 1 and 0.024 at level 2, to stay clear
        // of the simplified skin beneath it.
        float lift = data.Part == "saddle" ? level * Clearance : 0;
        mesh.Add(skin.Points.Select(point => Lifted(Vertex(solid, point, Slot(data.Zone),
            BoneWeights.Strongest(HorseBody.ConeWeights(data.Prims, point, skeleton))), lift)), skin.Indices);
    }

    private void AddShell(MeshBuilder mesh, HorseAnatomy.ShellData data, int level)
    {
        var solid = body.Solid.Shell(data.Thickness, Solid.Melt(data.Prims));
        // What lies below the horse's skin is never seen.
        var skin = Simplified(data, solid, data.Grid, data.Triangles, data.TrianglesFar, level).Where(point => body.Solid.Distance(point) > 0);
        // The openness found by Vertex is replaced by an even 0.95. The weights come from the
        // horse's skin, so the shell bends with it.
        mesh.Add(skin.Points.Select(point => Lifted(Vertex(solid, point, Slot(data.Zone), body.WeightsNear(point)) with
        {
            Colour = Colour(Slot(data.Zone), 0.95f),
        }, level * Clearance)), skin.Indices);
    }

    /// <summary>
    /// The height is a true distance only if the normal has length 1.
    /// </summary>
    private static ModelVertex Lifted(ModelVertex vertex, float height) =>
        vertex with { Position = vertex.Position + vertex.Normal * height };

    private TriangleMesh Simplified(object source, Solid solid, float grid, int near, int far, int level)
    {
        if (!_solids.ContainsKey((source, 0)))
        {
            // One collapse serves all levels and is reduced step by step, so the targets must run
            // from fine to coarse. With far at 300, level 2 asks for 200 triangles.
            var collapse = new EdgeCollapse(SurfaceNets.Mesh(solid, grid));
            _solids[(source, 0)] = (collapse.ReduceTo(near), solid);
            _solids[(source, 1)] = (collapse.ReduceTo(far), solid);
            _solids[(source, 2)] = (collapse.ReduceTo(far * 2 / 3), solid);
        }

        return _solids[(source, level)].Mesh;
    }

    private void AddStrap(MeshBuilder mesh, HorseAnatomy.StrapData strap)
    {
        int start = mesh.Vertices.Count, count = strap.Points.Length;
        for (int i = 0; i < count; i++)
        {
            // A closed strap takes its neighbours round the end, an open one stops at its ends.
            // With 5 points, the first point uses points 4 and 1 if closed, but 0 and 1 if open.
            // The two neighbours must differ, and their line must not run along the normal, or
            // across has no direction.
            int next = strap.Closed ? (i + 1) % count : Math.Min(count - 1, i + 1);
            int last = strap.Closed ? (i + count - 1) % count : Math.Max(0, i - 1);
            Vector3 point = strap.Points[i], up = strap.Normals[i];
            var across = Vector3.Normalize(Vector3.Cross(strap.Points[next] - strap.Points[last], up));
            var weights = body.WeightsNear(point);
            // The cross-section is a low ridge: its outer edges lie one thickness below the point,
            // its top one above and slightly narrower. The underside is left open. The normals
            // lean outwards and are not of length 1; MeshBuilder.Finish normalises them.
            foreach (var (side, height) in new[] { (-1f, -1f), (-0.85f, 1f), (0.85f, 1f), (1f, -1f) })
            {
                mesh.Vertices.Add(new ModelVertex
                {
                    Position = point + across * strap.Width * side + up * strap.Thickness * height,
                    Normal = up + across * side * 0.7f,
                    Colour = Colour(Slot(strap.Zone), 1),
                    Weights = weights,
                });
            }
        }

        mesh.AddGrid(start, count, 4, closed: false, ring: strap.Closed);
    }

    private void AddSheet(MeshBuilder mesh, HorseAnatomy.SheetData sheet, int level)
    {
        int[] rows = Thinned(sheet.Rows, level), columns = Thinned(sheet.Cols, level);
        int start = mesh.Vertices.Count;
        foreach (int row in rows)
        {
            foreach (int column in columns)
            {
                int i = row * sheet.Cols + column;
                // The outermost ring is not raised, so the edge of a far sheet still reaches down
                // to its old place. Texture coordinates run over the inner lines only: with 11
                // rows, row 1 gives 0 and row 9 gives 1, and the ring repeats its neighbour's
                // value. A sheet thus needs more than 3 rows and columns.
                bool hidden = row == 0 || column == 0 || row == sheet.Rows - 1 || column == sheet.Cols - 1;
                mesh.Vertices.Add(new ModelVertex
                {
                    Position = sheet.Points[i] + sheet.Normals[i] * (hidden ? 0 : level * Clearance),
                    Normal = sheet.Normals[i],
                    Colour = Colour(Slot(sheet.Zone), 1),
                    TexCoord = new Vector2(
                        Math.Clamp((row - 1) / (sheet.Rows - 3f), 0, 1),
                        Math.Clamp((column - 1) / (sheet.Cols - 3f), 0, 1)),
                    Weights = body.WeightsNear(sheet.Points[i]),
                });
            }
        }

        mesh.AddGrid(start, rows.Length, columns.Length, closed: false);
    }

    // The outermost ring closes the edge and must stay; between, a far sheet keeps every second or fourth line.
    private static int[] Thinned(int count, int level)
    {
        // With 11 lines, level 1 keeps 0, 1, 3, 5, 7, 9, 10 and level 2 keeps 0, 1, 5, 9, 10.
        int step = 1 << level;
        return [.. Enumerable.Range(0, count).Where(i => i <= 1 || i >= count - 2 || (i - 1) % step == 0)];
    }

    private void AddRope(MeshBuilder mesh, HorseAnatomy.RopeData rope)
    {
        const int Pieces = 8, Sides = 4;
        var ahead = Vector3.Normalize(rope.B - rope.A);
        // This needs a rope that is not vertical, as the cross product would otherwise be zero and
        // have no direction.
        var across = Vector3.Normalize(Vector3.Cross(ahead, Vector3.UnitY));
        var up = Vector3.Cross(across, ahead);
        int start = mesh.Vertices.Count;
        for (int i = 0; i <= Pieces; i++)
        {
            float along = i / (float)Pieces;
            // The sag is a parabola: nothing at the ends, three quarters of Sag at a quarter of
            // the way and all of it in the middle. The body then gets the point to lay on its
            // skin, with a distance of three radii.
            var centre = body.LaidOnSkin(Vector3.Lerp(rope.A, rope.B, along) - Vector3.UnitY * (4 * rope.Sag * along * (1 - along)), 3 * rope.Radius);
            for (int side = 0; side < Sides; side++)
            {
                // Even sides point along across and odd ones along up, so the factors 0.5 and 1.3
                // make a flat band standing on edge.
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                var normal = cos * across + sin * up;
                mesh.Vertices.Add(new ModelVertex
                {
                    Position = centre + normal * rope.Radius * (side % 2 == 0 ? 0.5f : 1.3f),
                    Normal = normal,
                    Colour = Colour(Slot(rope.Zone), 1),
                    Weights = BoneWeights.Between(skeleton[rope.BoneA], skeleton[rope.BoneB], along),
                });
            }
        }

        mesh.AddGrid(start, Pieces + 1, Sides, closed: true);
    }
}
