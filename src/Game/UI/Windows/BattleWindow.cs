using EducationUI;

namespace Game.UI;

/// <summary>
/// A window over the battle. It pauses the battle, may show the player's amount of a resource above its corner, and
/// can return to the previous window.
/// </summary>
public abstract class BattleWindow<T> : PopupWindow<T>, IBattleWindow where T : UIComponent
{
    private const int NoResource = -1;
    private const int ResourceCut = 999;

    /// <summary>Distance of the counter above the frame, since the close button sticks out there.</summary>
    private const float OverCloseButton = 40;

    private BattleResourceNode? resourceNode;

    public virtual bool hadPreviousWindow { get; set; }

    /// <summary>Opens when this one closes. It must be a new window, since closed ones are disposed.</summary>
    public IBattleWindow? nextWindow { get; set; }

    public virtual BattleWindowPauseType pauseType => BattleWindowPauseType.Conditional;

    /// <summary>The resource whose amount is shown beside the window; -1 for none.</summary>
    public virtual int showResource => NoResource;

    protected Hero? hero => HasMainScreen ? educationNode.battleObject?.hero : null;

    protected bool needPause => pauseType switch
    {
        BattleWindowPauseType.Always => true,
        BattleWindowPauseType.Never => false,
        _ => HasMainScreen && educationData.settingData.autoPause,
    };

    private string PauseKey => "window" + Name;

    public override void CloseBtnEvent()
    {
        if (nextWindow is Window next)
        {
            nextWindow.hadPreviousWindow = true;
            PopupManager.Instance.ShowWindow(next);
        }

        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        if (HasMainScreen)
        {
            educationData.statMRDL();
            educationData.statDTMRDL();
            LetBattleWait(educationNode);
        }

        FindView()?.GetChild<Graph>("closeGraph")?.Clicked.Add(CloseBtnEvent);
        FindView()?.GetChild<Button>("closeButton")?.Clicked.Add(CloseBtnEvent);
        if (showResource != NoResource)
            ShowResource();
    }

    /// <summary>
    /// For a window that belongs to the run of a trial, such as an offer between two waves: it closes when the run ends. The player can give up in the
    /// pause, which covers it when he leaves the program.
    /// </summary>
    protected void EndWithRun()
    {
        if (HasMainScreen && educationNode.battleObject is { isTrialBattle: true } battle)
            Scope.Listen(battle, it => it.battleStopAnimeEvent += () =>
            {
                CheckPopup = false; // the result opens now
                HideImmediately();
            });
    }

    /// <summary>Darkens what lies beneath the window while it opens. Beneath a second window it is dark already.</summary>
    protected void DarkenBattle()
    {
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.Set(0);
        Backdrop.FadeTo(BackgroundAlpha);
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (!needPause || !HasMainScreen || educationNode.autoAttackPauseObj is not { } fight)
            return;

        fight.pause(PauseKey, true);
        Scope.Defer(() => fight.pause(PauseKey, false));
    }

    protected override void DoShowAnimation()
    {
        if (resourceNode != null)
            UITweenConvert.fadeTo(resourceNode, 1, 0.5f);
        if (!HadPopupAni)
        {
            OnShown();
            return;
        }

        PlayOpening();
        DarkenBattle();

        SetPivot(0.5f, 0.5f);
        (Scale, Alpha) = (new Vector2(0.3f), 0);
        OpenAfter(UIAction.createSequence(this)
            .Wait(1 / 6f)
            .Append(UITweenConvert.fadeTo(this, 1, 1 / 30f))
            .Append(UITweenConvert.scaleTo(this, new Vector2(1.1f), 1 / 6f))
            .Append(UITweenConvert.scaleTo(this, Vector2.One, 1 / 6f)), OnShown);
    }

    protected override void DoHideAnimation()
    {
        if (PopupManager.Instance.GetSecondWindow() == null)
            Backdrop.FadeTo(0, 2 / 15f);
        SetPivot(0.5f, 0.5f);
        CloseAfter(UIAction.createSequence(this).Append(UITweenConvert.scaleTo(this, Vector2.Zero, 1 / 6f)));
    }

    protected void onResourceChange(int resourceType)
    {
        if (resourceNode != null && resourceType == showResource)
            resourceNode.countLabel.Text = ObjectConvert.toMPString(educationData.resourceShowCount(showResource), ResourceCut);
    }

    private void LetBattleWait(EducationNode main)
    {
        if (main.battleObject is not { } battle)
            return;

        if (needPause)
        {
            battle.pauseBattleCount++;
            Scope.Defer(() => battle.pauseBattleCount--);
        }
        else if (pauseType == BattleWindowPauseType.Conditional)
        {
            battle.autoAttacking = true;
        }
    }

    /// <summary>Shows the counter above the upper right corner of the frame, over all open windows.</summary>
    private void ShowResource()
    {
        if (!HasMainScreen || FindView() is not { } view || BattleResourceNode.CreateInstance() is not { } counter)
            return;

        resourceNode = counter;
        Scope.Defer(() => UIChild.removeFromParent(counter));
        UIRoot.Instance.AddChild(resourceNode);
        resourceNode.reload(educationNode, showResource);
        resourceNode.btnType.SelectedPage = "normal";
        var corner = new Vector2(UIRoot.Instance.Width + view.Width, UIRoot.Instance.Height - view.Height) / 2;
        (resourceNode.Position, resourceNode.Scale) = (corner - resourceNode.Size - new Vector2(0, OverCloseButton), new Vector2(1.2f));
        resourceNode.Alpha = 0;

        // A high frame would half cover the gems in the top bar, so that counter is shown above the dark layer instead.
        var inBar = educationNode.topNode.resourceNode2;
        if (showResource == Resource.Gem && resourceNode.Y < inBar.ToRoot(inBar.Size).Y)
            (resourceNode.Position, resourceNode.Scale) = (inBar.ToRoot(default), Vector2.One);
        resourceNode.Scope.Listen(educationData, it => it.changeResourceEvent += onResourceChange);
        onResourceChange(showResource);
    }
}

/// <summary>
/// The usual window over the battle: <see cref="viewNode"/> is the content of its <c>window</c> layout.
/// </summary>
public abstract class BattleWindow<T, TView> : BattleWindow<T> where T : UIComponent where TView : UIComponent
{
    protected BattleWindow() => PopupWindowSFX = CommonDefine.PopupWindowSFX;

    /// <summary>The content of the layout, available from <c>OnInit</c> on.</summary>
    public TView viewNode => (TView)FindView()!;
}
