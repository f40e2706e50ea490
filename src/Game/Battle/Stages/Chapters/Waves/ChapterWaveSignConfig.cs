namespace Game.Battle;

/// <summary>A wave that marks the hero as he fights: with enough marks on him, a bullet comes down.</summary>
public sealed class ChapterWaveSignConfig : NSObject
{
    public int signCount { get; private set; }

    public int bullet { get; private set; }

    /// <summary>Damage for each mark, before the stage's difficulty.</summary>
    public double attack { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        signCount = parameters.intValue("signCount");
        bullet = parameters.intValue("bullet");
        attack = parameters.doubleValue("attack");
        bulletConfig = BulletDataHandler.Find(bullet);
    }
}
