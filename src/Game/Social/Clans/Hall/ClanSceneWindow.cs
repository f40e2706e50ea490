using ClanUI;

namespace Game.Social;

/// <summary>The clan's hall: its mountain, over the whole screen. It closes when the player leaves the clan.</summary>
public sealed class ClanSceneWindow(ClanData clanData) : BattleWindow<ClanSceneMainNode, ClanSceneNode>
{
    private const float FadeSeconds = 0.5f, FarScale = 0.7f, CloudsEnd = -2200;

    public ClanData clanData { get; } = clanData;

    /// <summary>Plays the opening: the gate opens, and the view moves towards the mountain.</summary>
    public void showAnim()
    {
        if (SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_15", mainNode.adapterNode.saGraph) is not { } openDoor)
            return;

        Scope.Listen(openDoor.state, it => it.EventReached += (_, _, happening) =>
        {
            viewNode.SceneNode.Scale = new Vector2(FarScale);
            if (happening.Name == "event.scale.start")
                UITweenConvert.scaleTo(viewNode.SceneNode, Vector2.One, 1);
        });
        openDoor.setAnimation("ui1", false);
    }

    /// <summary>The back key folds the chat first.</summary>
    public override void CloseWindowDoEvent(Action action)
    {
        if (viewNode.chatNode.Fold())
            action();
        else
            base.CloseWindowDoEvent(action);
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.reload(educationNode, clanData);
        viewNode.backBtn.Clicked.Add(GoBack);
        educationData.WatchClan(Scope);
        Scope.Listen(clanData, it => it.quitAction += (_, _, byTicked) => Leave(byTicked));
        Drift(viewNode.cloud1, seconds: 40);
        Drift(viewNode.cloud2, seconds: 49);
    }

    protected override void DoShowAnimation()
    {
        (mainNode.mask.Visible, mainNode.mask.Alpha) = (true, 1);
        UIAction.createSequence(this).Append(UITweenConvert.fadeTo(mainNode.mask, 0, FadeSeconds))
            .Call(() => mainNode.mask.Visible = !Touchable); // stays visible if the hall is already closing
        OnShown();
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (!clanData.hasClan) // he was expelled during the fight that leads back here
            Leave(wasExpelled: true);
    }

    protected override void DoHideAnimation()
    {
        (mainNode.mask.Visible, mainNode.mask.Alpha) = (true, 0);
        CloseAfter(UIAction.createSequence(this).Append(UITweenConvert.fadeTo(mainNode.mask, 1, FadeSeconds)));
    }

    /// <summary>A cloud that has left the screen appears again at the right edge.</summary>
    private void Drift(UIObject cloud, float seconds)
    {
        var way = viewNode.Width - CloudsEnd;
        Scope.EveryFrame(dt => cloud.X += (cloud.X < CloudsEnd ? way : 0) - way * dt / seconds);
    }

    private void GoBack()
    {
        CloseBtnEvent();
        educationNode.uiNode.showBooks();
    }

    private void Leave(bool wasExpelled)
    {
        if (!wasExpelled)
        {
            CloseBtnEvent();
            return;
        }

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey("您已经被逐出当前门派"),
            okBtnTitle: LocalizedUtils.StringForKey("确定"), okEvent: () =>
            {
                PopupManager.Instance.HideAllWindow();
                educationNode.ShowClanPage();
            }));
    }
}
