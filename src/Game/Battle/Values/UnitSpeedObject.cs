using EducationUI;

namespace Game.Battle;

/// <summary>Slows a foe for a while, with smoke around his feet.</summary>
public class UnitSpeedObject : UnitBuffObject
{
    private const string Share = "bookSkill5";

    /// <summary>The screen from whose pool the icon comes. A foe that has left the field no longer knows it.</summary>
    private EducationNode screen = null!;

    public UnitSignNode? textNode { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    /// <summary>Seconds that are left.</summary>
    public float currentDelay { get; private set; }

    /// <summary>The share of his speed that the foe loses.</summary>
    public double rate { get; private set; }

    /// <summary>Whether the effect is over.</summary>
    public bool deleteLater { get; private set; }

    public override string url => "ui://EducationUI/buff_剑气";

    public override UIObject? uiNode => textNode;

    public override void start(HealthUnit unit)
    {
        base.start(unit);
        if (unit is Foe foe)
            foe.deathAction += pushAction;
        screen = unit.mainNode;
        textNode = screen.popUnitSignNode();
        if (textNode != null)
        {
            BuffIcons.PutOver(unit, textNode);
            textNode.Visible = false;
            textNode.label2.Text = LocalizedUtils.StringForKey("减速");
        }

        sa = unit.parent!.PutFigure("eft_skill_18", unit.footCenter, SortingLayer.GroundEffect);
        if (sa == null)
            return;

        sa.setAnimation("book1", true);
        unit.addHiddenNode(sa);
    }

    public void start(float delay, double rate)
    {
        currentDelay = delay;
        this.rate = rate;
        deleteLater = false;
        unit.changeSpeedObj(Share, -rate, source: BattlePropertySource.Education);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (deleteLater)
            return;

        currentDelay -= dt;
        if (currentDelay <= 0 || unit.mainNode == null)
            End();
        else if (sa.IsAlive())
            sa.xy = unit.SeenAt;
    }

    public override void stop()
    {
        if (unit is Foe foe)
            foe.deathAction -= pushAction;
        unit.changeSpeedObj(Share, 0, source: BattlePropertySource.Education);
        unit.removeBuff(this);
        screen.pushUnitSignNode(textNode);
        textNode = null;
        if (sa != null)
        {
            unit.removeHiddenNode(sa);
            sa.removeFromParent();
            sa = null;
        }

        base.stop();
    }

    /// <summary>Called when the foe has left the field.</summary>
    public void pushAction(Unit unit) => End();

    private void End()
    {
        if (deleteLater)
            return;

        deleteLater = true;
        stop();
    }
}
