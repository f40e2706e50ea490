namespace Game.Battle;

/// <summary>Enables auto-selection in the run. It stays enabled after the skill has stopped.</summary>
public sealed class BookSkill2000 : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        battleObject.stageObj.canAutoSelect = true;
    }
}
