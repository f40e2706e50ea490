namespace Game.Battle;

/// <summary>Shots for a foe's own hits.</summary>
public sealed class FoeCounter7Config : FoeVolleyCounterConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }
}
