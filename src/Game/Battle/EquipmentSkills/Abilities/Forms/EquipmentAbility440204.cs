namespace Game.Battle;

/// <summary>
/// Marks a plot in the middle of the field. While the hero stands on it he has the InBaGua form and dodges more. Wherever he
/// stands, his dodges send sticks at the attacker.
/// </summary>
public sealed class EquipmentAbility440204 : EquipmentAbilityByCountedStick
{
    private const float width = 11;
    private const float height = 5.5f;

    /// <summary>Width of the plot's figure at scale 1, in metres.</summary>
    private const float DrawnWidth = 6.7f;

    private readonly PhaseClock sinceCheck = new() { Length = 0.1f };
    private Vector2 centre;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        centre = battleObject.edge.moveRect.Center;
        ShowPlot(SortingLayer.UnitEffect, "skill1up");
        ShowPlot(SortingLayer.GroundEffect, "skill1down");
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (!sinceCheck.Passed(dt))
            return;

        sinceCheck.Elapsed = 0;
        var inside = inArea(hero.footCenter);
        if (inside == hero.isInBaGua)
            return;

        if (inside)
            hero.addForm(HeroForm.InBaGua);
        else
            hero.removeForm(HeroForm.InBaGua);
        SetShare(BattleProperty.Dodge, inside ? Config.rate : 0);
    }

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => CountTowards(ps.sourceUnit);

    public override void stop(bool dispose)
    {
        hero.removeForm(HeroForm.InBaGua);
        base.stop(dispose);
    }

    public bool inArea(Vector2 xy) => xy - centre is { X: >= -width / 2 and < width / 2, Y: >= -height / 2 and < height / 2 };

    private void ShowPlot(string layer, string animation)
    {
        var figure = KeepFigure("eft_skill_114", layer);
        (figure.visible, figure.xy) = (true, centre);
        figure.scaleX = figure.scaleY = width / DrawnWidth;
        figure.setAnimation(animation, true);
    }
}
