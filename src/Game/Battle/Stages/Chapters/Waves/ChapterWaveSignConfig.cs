namespace Game.Battle;

/// <summary>A wave that marks the hero as he fights: with enough marks on him, a bullet comes down.</summary>
public sealed partial class ChapterWaveSignConfig : NSObject
{
    [Read] public int signCount { get; private set; }

    [Read] public int bullet { get; private set; }

    /// <summary>Damage for each mark, before the stage's difficulty.</summary>
    [Read] public double attack { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = BulletDataHandler.Find(bullet);
}
