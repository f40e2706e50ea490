namespace Game.Battle;

/// <summary>Jumps away after an attack, as chance has it.</summary>
public class FoeJumpDull2 : FoeBaseJumpDull
{
    public FoeJumpDull2Config? dullConfig => config as FoeJumpDull2Config;

    protected override bool JumpsAfter(State? previous) => dullConfig?.probability >= FloatConvert.toCCRandom01(1);
}
