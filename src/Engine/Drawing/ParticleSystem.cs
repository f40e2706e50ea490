using System.Numerics;

namespace Engine.Drawing;

/// <summary>A number that differs from piece to piece, or over a piece's life.</summary>
public readonly record struct ParticleCurve(float Multiplier, float Min, float Max)
{
    public static implicit operator ParticleCurve(float value) => new(value, value, value);

    public static ParticleCurve operator *(ParticleCurve curve, float by) => new(curve.Multiplier * by, curve.Min * by, curve.Max * by);
}

/// <summary>
/// The numbers of an effect that consists of many small pieces. All effects of the game are figures, so it keeps its numbers and its
/// place among what is drawn, and shows nothing.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    public ParticleCurve RateOverDistance { get; set; }
    public ParticleCurve StartSize { get; set; } = 1;
    public ParticleCurve StartSpeed { get; set; }
    public ParticleCurve GravityModifier { get; set; }
    public float ShapeRadius { get; set; } = 1;
    public Vector3 ShapeScale { get; set; } = Vector3.One;

    /// <summary>Along x, y and z, as the next two.</summary>
    public ParticleCurve[] Velocity { get; } = new ParticleCurve[3];

    public ParticleCurve[] VelocityLimit { get; } = new ParticleCurve[3];
    public ParticleCurve[] Force { get; } = new ParticleCurve[3];

    internal override void Draw(Canvas canvas) { }
}
