using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>While enabled, moves the view to a fresh random place beside its own in every frame.</summary>
public sealed class CameraShake : Component
{
    // Its own source: what the battle draws must not depend on what the player sees.
    private readonly Random random = new();

    /// <summary>Largest offset on each axis, in units.</summary>
    public float m_Range = 0.1f;

    public Vector2 GetOffset() => new(Next(), Next());

    private float Next() => (random.NextSingle() * 2 - 1) * m_Range;
}
