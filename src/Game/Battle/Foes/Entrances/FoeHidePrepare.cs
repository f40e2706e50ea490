namespace Game.Battle;

/// <summary>Calls its company, and stays behind for the rest of its life.</summary>
public class FoeHidePrepare : FoeBaseHidePrepare
{
    public override string nextStateType => "";

    public override void runStayAction()
    {
        BeUntouchable(true);
        runOverAction();
    }
}
