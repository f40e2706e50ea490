namespace Game.Battle;

/// <summary>The foe summons others, and stays hidden and untouchable for the rest of its life.</summary>
public class FoeHidePrepare : FoeBaseHidePrepare
{
    public override string nextStateType => "";

    public override void runStayAction() => runOverAction();

    public override void runOverAction()
    {
        BeUntouchable(true);
        base.runOverAction();
    }
}
