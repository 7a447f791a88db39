using System.Numerics;
using Engine.Resources;

namespace Engine.Rendering.Drawing;

/// <summary>One part of one model, ready to be drawn.</summary>
/// <param name="Depth">Distance from the camera, to draw what is see-through from back to front.</param>
internal readonly record struct ModelDraw(ModelRenderer Renderer, int Part, ModelMesh Mesh, Material Material, Matrix4x4 World, float Depth);
