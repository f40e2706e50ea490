namespace Game.Battle;

/// <summary>Begins each of its pauses with a roll away.</summary>
public class FoeRollDull2 : FoeRollDull
{
    public override void enterPrepareAction(State? previousState) => Roll();
}
