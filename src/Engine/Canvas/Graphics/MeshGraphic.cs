namespace Engine.Canvas.Graphics;

/// <summary>Draws triangles of its own, such as a radar chart. Call <see cref="MarkChanged"/> when they would come out differently.</summary>
public abstract class MeshGraphic : Graphic
{
    private readonly CanvasMesh _mesh = new();
    private System.Numerics.Vector2 _builtFor = new(-1f);

    protected MeshGraphic() => IsTarget = false;

    public CanvasMesh Mesh
    {
        get
        {
            var size = this.Rect().Size;
            if (size != _builtFor)
            {
                _mesh.Clear();
                Build(_mesh);
                _builtFor = size;
            }
            return _mesh;
        }
    }

    public void MarkChanged() => _builtFor = new(-1f);

    protected abstract void Build(CanvasMesh mesh);
}
