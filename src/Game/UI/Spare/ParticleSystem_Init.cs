/*
 * Loads a particle effect by its key and makes it the content of a graph. Both public methods rely
 * on Load, which makes the effect from a template and returns null with a warning if that fails.
 */
namespace Game.UI;

/// <summary>Shows particle effects on screens.</summary>
public static class ParticleSystem_Init
{
    private const string TemplateEnding = ".template";

    /// <param name="graph">Shows the effect; without one, a new graph is created.</param>
    public static Graph? getParticleSystemGGraph(string key, Graph? graph)
    {
        graph ??= new Graph();
        return getParticleSystem(key, graph) == null ? null : graph;
    }

    public static ParticleSystem? getParticleSystem(string key, Graph? graph)
    {
        var particles = Load(key);
        // The content is replaced only after a successful load, so a failure leaves the given
        // graph unchanged.
        if (particles != null)
            (graph ?? new Graph()).Native = new SceneObjectView(particles.Owner);
        return particles;
    }

    internal static ParticleSystem? Load(string key, SceneObject? parent = null)
    {
        // A missing template ends the whole chain with null, as does a made object without a
        // particle system.
        if (FileUtils.Instance.LoadFromFile<Template>(key + TemplateEnding)?.Make(parent).Get<ParticleSystem>() is { } particles)
            return particles;

        Log.WarnOnce($"particles {key}", $"there is no particle effect '{key}'");
        return null;
    }
}
