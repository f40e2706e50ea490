namespace Game.Battle;

/// <summary>
/// The squire lobs a row of seeds across the hero's place. The first lands at the hero's height, the others at random heights.
/// </summary>
public class Foe33Attack1 : FoeAttack
{
    private const float Gap = 4;
    private const float Miss = 0.5f;

    public new Foe33Attack1Config config => (Foe33Attack1Config)base.config;

    /// <summary>How far above and below the field's middle line the other seeds land.</summary>
    protected virtual float Scatter => 2.5f;

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        var middle = Shots.TargetFoot + Miss * FloatConvert.toV2(FloatConvert.toCCRandomMINUS11(MathF.PI));
        var half = (config.bulletConfig.Count - 1) * Gap / 2;
        var first = enemy.getMovePositionX(middle.X - half) + enemy.getMovePositionX(middle.X + half) - (middle.X + half);
        foreach (var (index, con) in config.bulletConfig.Index())
        {
            var place = new Vector2(first + Gap * index, index == 0 ? middle.Y : FloatConvert.toCCRandomMINUS11(Scatter));
            var way = FoeShots.Lob(con!, Shots.Hand, place);
            way.speed = config.speed;
            Shots.Fly(con!, Shots.Hand, way);
        }

        return true;
    }
}

public sealed class Foe33Attack2 : Foe33Attack1
{
    protected override float Scatter => 1.5f;
}
