/*
 * Adds the single bullet of this counter, read from "bullet", to the shared volley settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter5Skill"/>.</summary>
public sealed class FoeCounter5Config : FoeVolleyCounterConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = parameters.bulletValue("bullet");
}
