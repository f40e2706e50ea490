namespace Game.Battle;

/// <summary>Zigzags across the field with its usual walk, and only drops shots.</summary>
public class FoeRoundMove2 : FoeRoundMove
{
    protected override void PlayRun() => enemy.playWalkAnime();

    protected override void Call(FoeSummonConfig? company) { }
}
