/*
 * Adds one or more bullets to the shared volley settings, of which one is drawn for each shot.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter7Skill"/>.</summary>
public sealed class FoeCounter7Config : FoeVolleyCounterConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        bulletConfig = parameters.oneOrMoreBullets("bullet");
}
