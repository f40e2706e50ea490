using AdventureUI;

namespace Game.Meta;

/// <summary>Asks the player what the hero should do. The first answer is on the right, like other confirm buttons.</summary>
/// <param name="callback1">Passed on to <paramref name="callback"/>.</param>
public sealed class AdventureChoseWindow(
    StageRewardData stageRewardData, Action callback1, Action<StageRewardData, Action, StageRewardOption?>? callback)
    : AdventureWindow<AdventureChoseMainNode>
{
    /// <summary>Whether the window unfolds in place of the one before it, instead of popping up.</summary>
    public bool needAni { get; set; }

    public override bool CanAppQuit => false;

    private AdventureChoseNode View => mainNode.adapterNode.mainNode;

    protected override void OnInit()
    {
        base.OnInit();
        var chose = stageRewardData.config.chose!;
        ShowScene(View.scene, chose.picture);
        View.descLabel.Text = LocalizedUtils.StringForKey(chose.desc);
        if (chose.optionList.Count == 1)
        {
            View.btn1.reload(stageRewardData, 0);
            View.btn2.Visible = false;
        }
        else if (chose.optionList.Count > 1)
        {
            View.btn1.reload(stageRewardData, 1);
            View.btn2.reload(stageRewardData, 0);
        }

        View.btn1.Clicked.Add(onClickOptionBtn);
        View.btn2.Clicked.Add(onClickOptionBtn);
    }

    protected override void DoShowAnimation()
    {
        if (!needAni)
        {
            base.DoShowAnimation();
            return;
        }

        DarkenBattle();

        View.startAni.Play(OnShown);
    }

    private void onClickOptionBtn(EventContext tap)
    {
        Block(false);
        callback?.Invoke(stageRewardData, callback1, ((ChoseBtn)tap.Sender).optionConfig);
        CloseBtnEvent();
    }
}
