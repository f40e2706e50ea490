namespace Game.Battle;

/// <summary>A figure beside the hero summons the scene. From then on the scene alternates between calm and changed.</summary>
public abstract class EquipmentAbilityBySummonedScene<TScene>(string sceneName, string summoner)
    : EquipmentAbilityByScene<TScene, SummonedSceneStatus>(sceneName)
    where TScene : RoomSceneObject
{
    private const float PrepareTime = 0.1f;

    private static readonly Vector2 BehindHero = new(0, 2);

    /// <summary>The figure that summons the scene.</summary>
    protected SkeletonAnimation _sa { get; private set; } = null!;

    /// <summary>Seconds for which the scene has been calm.</summary>
    protected float _curBgDelay { get; set; }

    public override void BattleObject_waveOverEvent() => EndChange();

    public override void battleStopAnimeEvent() => EndChange();

    protected override void MakeFigures()
    {
        _sa = KeepFigure(summoner, SortingLayer.Unit);
        _sa.enableSort = true;
        Scope.Listen(_sa.state, it => it.EventReached += (_, _, happened) =>
        {
            if (happened.Name == "event.atk.trigger" && status == SummonedSceneStatus.Stay)
                createScene();
        });
    }

    protected override void EnterPhase(SummonedSceneStatus phase)
    {
        _sa.visible = phase == SummonedSceneStatus.Stay;
        switch (phase)
        {
            case SummonedSceneStatus.Prepare:
                After(PrepareTime, SummonedSceneStatus.Stay);
                break;

            case SummonedSceneStatus.Stay:
                _sa.xy = hero.getMovePosition(hero.footCenter + BehindHero);
                After(_sa.setAnimation("skill1", false), SummonedSceneStatus.StayOver);
                break;

            case SummonedSceneStatus.Change:
                _curBgDelay = 0;
                _sceneObject!.changeBg();
                After(BeginChange(_sceneObject), SummonedSceneStatus.ChangeOver);
                break;

            case SummonedSceneStatus.ChangeOver:
                After(Config.time, SummonedSceneStatus.ChangeBack);
                break;

            case SummonedSceneStatus.ChangeBack:
                _sceneObject?.changeBack();
                status = SummonedSceneStatus.StayOver;
                break;

            case SummonedSceneStatus.Over:
                removeScene(anime: false);
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status is SummonedSceneStatus.Stay or SummonedSceneStatus.StayOver)
            updateChangeBg(dt);
    }

    protected override void TakeSceneAway() => status = SummonedSceneStatus.Over;

    protected override void WaveBegan()
    {
        if (!battleObject.heroRevived)
            EndChange();
    }

    /// <returns>Length of the change's opening, in seconds.</returns>
    protected abstract float BeginChange(TScene scene);

    /// <param name="share">How much of the calm time is over, from 0 to 1.</param>
    protected virtual void ShowCalm(TScene scene, float share) { }

    private void updateChangeBg(float dt)
    {
        if (_sceneObject is not { changedBg: false } scene)
            return;

        _curBgDelay += dt;
        ShowCalm(scene, Math.Clamp(_curBgDelay / Config.time, 0, 1));
        if (_curBgDelay >= Config.time && scene.canChangeBg)
            status = SummonedSceneStatus.Change;
    }

    /// <summary>Does nothing in other phases: without a scene, the calm phase would wait for one for ever.</summary>
    private void EndChange()
    {
        if (status is SummonedSceneStatus.Change or SummonedSceneStatus.ChangeOver)
            status = SummonedSceneStatus.ChangeBack;
    }
}

public enum SummonedSceneStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>The figure summons the scene.</summary>
    Stay = 2,

    /// <summary>The scene is calm.</summary>
    StayOver = 3,

    Change = 4,

    /// <summary>The scene stays changed.</summary>
    ChangeOver = 5,

    ChangeBack = 6,
    Over = 7,
}
