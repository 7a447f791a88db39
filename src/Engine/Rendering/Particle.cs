/*
 * Carries one particle's state; ParticleSystem moves it until Age reaches Life, both in seconds.
 */
using System.Numerics;
using Engine.Maths;

namespace Engine.Rendering;

internal struct Particle
{
    public Vector3 Place;
    public Vector3 Speed;
    public float Age;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;
    public Color Color;
}
