/*
 * Plays two animations in turn: the first at the hero's feet, the second at a fixed place on the
 * screen behind which the field is dark. When the first ends, Strike starts the second and passes
 * each active enemy to triggerTargetDamage, which skips those without signs. The end of the second
 * removes the bullet.
 */
namespace Game.Battle;

/// <summary>Darkens the field and hits every foe who has signs, once for each sign.</summary>
public sealed class WJGZBullet : HeroSkillBullet
{
    private const float Darkness = 0.4f;
    private const float DarkTime = 5 / 3f;
    private const int DarkOrder = 10000;

    private CCNodeColor _nodeColor = null!;

    public WJGZBulletStatus status { get; private set; }

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.None;

    public override void triggerTargetDamage(Unit unit)
    {
        if (unit is not HealthUnit { signObj.count: > 0 } marked)
            return;

        // The damage must come before clearSign, because getHurtParameters counts the signs;
        // cleared first, they would give 0.
        base.triggerTargetDamage(marked);
        marked.clearSign();
    }

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.addHurtSource(UnitHurtSource.JQYB);
        // An attack of 20 and three signs give a change of -60, dealt as a single hit.
        parameters.change = -attack * ((unit as HealthUnit)?.signObj?.count ?? 0);
        return parameters;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        sa?.scale = 1;
        _nodeColor = CCNodeColor.nodeColor(Color.Black, 100, 100);
        battleScene.downEffectNode.addChild(_nodeColor, SortingLayer.Ground, DarkOrder);
        (_nodeColor.xy, _nodeColor.alpha, _nodeColor.visible) = (new Vector2(-25), Darkness, false);
        // The dark layer hangs on the scene's effect node, not on the bullet, so it needs a
        // removal of its own.
        Scope.Defer(_nodeColor.removeFromParent);
        status = WJGZBulletStatus.Anime1;
        Play("skill1");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
        {
            if (status == WJGZBulletStatus.Anime1)
                Strike();
            else
                deleteDirty();
        }

        // Read after the clock check, so the update that strikes also moves the figure and darkens
        // the field.
        var struck = status == WJGZBulletStatus.Anime2;
        xy = struck ? OnScreen(new Vector2(0.5f, 0.55f)) : sourceUnit.footCenter;
        // Darkness sets in during the last FadeSeconds of the first animation. In the second,
        // alpha stays at 0.4 until DarkTime, is 0.2 half of FadeSeconds later, and then reaches 0.
        _nodeColor.visible = struck || Clock.Elapsed >= Clock.Length - FadeSeconds;
        if (struck)
            _nodeColor.alpha = Darkness * Math.Clamp(1 - (Clock.Elapsed - DarkTime) / FadeSeconds, 0, 1);
    }

    private void Strike()
    {
        status = WJGZBulletStatus.Anime2;
        Play("skill2");
        foreach (var foe in unitMgr.activeEnemies().ToList())
            triggerTargetDamage(foe);
    }
}

public enum WJGZBulletStatus
{
    None = 0,
    Anime1 = 1,
    Anime2 = 4,
}
