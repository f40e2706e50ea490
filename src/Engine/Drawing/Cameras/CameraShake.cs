using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>While enabled, moves the view by a new random offset in every frame.</summary>
public sealed class CameraShake : Component
{
    // A random source of its own: the battle's draws must not depend on the number of frames.
    private readonly Random random = new();

    /// <summary>Largest offset on each axis, in units.</summary>
    public float m_Range = 0.1f;

    public Vector2 GetOffset() => new(Next(), Next());

    private float Next() => (random.NextSingle() * 2 - 1) * m_Range;
}
