using System.Numerics;

namespace Engine.Drawing;

/// <summary>A number that varies from particle to particle, or over a particle's life.</summary>
public readonly record struct ParticleCurve(float Multiplier, float Min, float Max)
{
    public static implicit operator ParticleCurve(float value) => new(value, value, value);

    public static ParticleCurve operator *(ParticleCurve curve, float by) => new(curve.Multiplier * by, curve.Min * by, curve.Max * by);
}

/// <summary>
/// The parameters of a particle effect. All effects of the game are figures, so this keeps its parameters and its place in the
/// drawing order, and draws nothing.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    public ParticleCurve RateOverDistance { get; set; }
    public ParticleCurve StartSize { get; set; } = 1;
    public ParticleCurve StartSpeed { get; set; }
    public ParticleCurve GravityModifier { get; set; }
    public float ShapeRadius { get; set; } = 1;
    public Vector3 ShapeScale { get; set; } = Vector3.One;

    /// <summary>Velocity along x, y and z, as for the two arrays below.</summary>
    public ParticleCurve[] Velocity { get; } = new ParticleCurve[3];

    public ParticleCurve[] VelocityLimit { get; } = new ParticleCurve[3];
    public ParticleCurve[] Force { get; } = new ParticleCurve[3];

    internal override void Draw(Canvas canvas) { }
}
