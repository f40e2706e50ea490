namespace Game.Battle;

/// <summary>Lets the run make its choices by itself. That stays so when the skill stops.</summary>
public sealed class BookSkill2000 : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        battleObject.stageObj.canAutoSelect = true;
    }
}
