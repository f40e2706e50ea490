/*
 * Multiplies the values of a particle effect by a factor, in place. Scale treats the given system
 * first and then the others that AllOf finds below its transform, while ScaleSystem does the work
 * for a single system. ParticleScalerOptions switches groups of values on or off. Since the
 * results overwrite the old values, calls build on each other: scaling by 2 twice gives 4 times
 * the start size.
 */
namespace Game.UI;

/// <summary>The values that are scaled with a particle effect.</summary>
public sealed class ParticleScalerOptions
{
    public bool shape = true;
    public bool velocity = true;
    public bool clampVelocity = true;
    public bool force = true;
}

/// <summary>Scales a particle effect with all effects below it.</summary>
public static class ParticleScaler
{
    /// <summary>
    /// Shared by all calls without options, so its fields must keep their initial values.
    /// </summary>
    private static readonly ParticleScalerOptions Default = new();

    public static void Scale(ParticleSystem particles, float scale, bool includeChildren = true, ParticleScalerOptions? options = null)
    {
        // The top effect keeps its place. Only those below it have their offset scaled, so a child
        // at 3 moves to 6 with a scale of 2.
        ScaleSystem(particles, scale, false, options);
        if (!includeChildren)
            return;

        foreach (var part in AllOf(particles.Transform))
        {
            // AllOf begins at the top transform, so it can return the effect that was already
            // scaled above; it must not be scaled twice.
            if (part != particles)
                ScaleSystem(part, scale, true, options);
        }
    }

    public static void ScaleSystem(ParticleSystem particles, float scale, bool scalePosition, ParticleScalerOptions? options = null)
    {
        options ??= Default;
        if (scalePosition)
            particles.Transform.LocalPosition *= scale;
        particles.RateOverDistance *= scale;
        particles.StartSize *= scale;
        particles.GravityModifier *= scale;
        particles.StartSpeed *= scale;
        if (options.shape)
        {
            particles.ShapeRadius *= scale;
            particles.ShapeScale *= scale;
        }

        if (options.velocity)
            ScaleAll(particles.Velocity);
        if (options.clampVelocity)
            ScaleAll(particles.VelocityLimit);
        if (options.force)
            ScaleAll(particles.Force);

        void ScaleAll(ParticleCurve[] curves)
        {
            // The loop variable refers to the array element itself, so the product is stored in
            // the array.
            foreach (ref var curve in curves.AsSpan())
                curve *= scale;
        }
    }

    /// <summary>
    /// Lists parents before their children. A transform without a particle system is not listed,
    /// but the search still goes on below it.
    /// </summary>
    internal static List<ParticleSystem> AllOf(Transform top)
    {
        var found = new List<ParticleSystem>();
        Look(top);
        return found;

        void Look(Transform at)
        {
            if (at.Owner.Get<ParticleSystem>() is { } particles)
                found.Add(particles);
            for (var i = 0; i < at.ChildCount; i++)
                Look(at.GetChild(i));
        }
    }
}

public static class ParticleExtensions
{
    public static void Scale(this ParticleSystem particles, float scale, bool includeChildren = true) =>
        ParticleScaler.Scale(particles, scale, includeChildren);
}
