namespace Game.Battle;

/// <summary>A heavy blow: a rock or a fist that falls.</summary>
public class XTBullet : AreaStrikeBullet
{
    public override string zLayer => SortingLayer.Unit;

    protected override string Anime => bulletConfig.ani;
    protected override Vector2 BoxOffset => new(0, 0.5f);
    protected override bool Heavy => true;

    protected override DamageType DamageType => DamageType.Multiple;
}

/// <summary>A heavy blow that hits one unit only. Its animation still plays to the end.</summary>
public sealed class XTBullet1 : XTBullet
{
    protected override DamageType DamageType => DamageType.Once;

    public override void beginContactByOnce(Contact2D contact) => _damageObject.damageType = DamageType.None;
}

/// <summary>A heavy blow in the direction that the hero faces.</summary>
public sealed class XTBullet2 : AreaStrikeBullet
{
    public override string zLayer => SortingLayer.Unit;

    protected override string Anime => bulletConfig.ani;
    protected override Vector2 BoxOffset => new(0.25f, 0.2f);
    protected override bool Mirrored => true;
    protected override bool Heavy => true;
    protected override bool HitsAnybody => true;
}
