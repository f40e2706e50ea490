/*
 * Adds a cooldown and a single bullet to the shared volley settings, for shots that return on a
 * timer without being provoked.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter2Skill"/>.</summary>
public sealed partial class FoeCounter2Config : FoeVolleyCounterConfig
{
    /// <summary>Seconds between volleys.</summary>
    [Read] public float cooldown { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = parameters.bulletValue("bullet");
}
