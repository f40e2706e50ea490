namespace Game.Battle;

/// <summary>A pause that begins with a jump away at random.</summary>
public class FoeJumpDull2 : FoeBaseJumpDull
{
    public FoeJumpDull2Config? dullConfig => config as FoeJumpDull2Config;

    protected override bool JumpsAfter(State? previous) => dullConfig?.probability >= FloatConvert.toCCRandom01(1);
}
