namespace Game.Battle;

/// <summary>The foe zigzags across the field with its usual walking animation, and only drops shots.</summary>
public class FoeRoundMove2 : FoeRoundMove
{
    protected override void PlayRun() => enemy.playWalkAnime();

    protected override void Call(FoeSummonConfig? company) { }
}
