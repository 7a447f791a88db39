using System.Numerics;
using Engine.Resources;

namespace Engine.Rendering.Drawing;

/// <summary>
/// One part of one model, ready to be drawn. Depth is its distance from the camera; where it is beyond the shadow map no shadow
/// can fall on it.
/// </summary>
internal readonly record struct ModelDraw(
    ModelRenderer Renderer, int Part, ModelMesh Mesh, Material Material, Matrix4x4 World, float Depth, bool IsBeyondShadows);
