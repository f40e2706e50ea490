namespace Game.Battle;

/// <summary>The foe has attacked for long enough and ends itself.</summary>
public class FoeSuicide : FoeDisappear
{
    public override string sourceStateType => Suicide;

    protected override string Anime => enemy.suicideAnime;
}
