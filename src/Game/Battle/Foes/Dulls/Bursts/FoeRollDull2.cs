namespace Game.Battle;

/// <summary>A pause that always begins with a roll away.</summary>
public class FoeRollDull2 : FoeRollDull
{
    public override void enterPrepareAction(State? previousState) => Roll();
}
