using TeaBreakUI;

namespace Game.Sdk;

/// <summary>The hero drinks a cup of tea while a brush stroke fills. Closing the window early earns nothing.</summary>
/// <param name="ended">Gets whether the break was finished, in the frame after the card has closed for any reason.</param>
public sealed class TeaBreakWindow(Action<bool> ended) : BattleWindow<TeaBreakMainNode, TeaBreakNode>
{
    private const float Seconds = 3;

    private static readonly string[] Sayings =
    [
        "刀要快，茶要慢。", "天下武功，唯烫不破。", "仇家可以等，茶凉了不行。", "高手过招之前，都先找地方坐。",
        "师父说心要静。他说完就睡着了。", "江湖很大，杯子很小，刚刚好。", "茶叶沉得住气，所以泡得开。", "打不过的，喝完再打一次。",
        "此山是我开，此茶是我泡。", "内力深不深，看吹茶就知道。", "猫不练功，也没输过。", "一口解渴，两口回甘，三口该上路了。",
    ];

    private float elapsed;
    private bool isClosing;

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    public override void CloseBtnEvent()
    {
        if (isClosing)
            return;

        isClosing = true;
        CheckPopup = false; // the reward comes before whatever else waits
        base.CloseBtnEvent();
    }

    public override void Dispose()
    {
        if (IsDisposed)
            return;

        base.Dispose();
        MainThread.Post(() =>
        {
            ended(elapsed >= Seconds);
            PopupManager.Instance.TriggerPopupOption();
        });
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.sayingLabel.Text = LocalizedUtils.StringForKey(Sayings[educationData.CupsServed++ % Sayings.Length]);
        Scope.EveryFrame(Drink);
    }

    private void Drink(float seconds)
    {
        if (isClosing)
            return;

        elapsed += seconds;
        viewNode.stroke.FillAmount = Math.Min(1, elapsed / Seconds);
        if (elapsed >= Seconds)
            CloseBtnEvent();
    }
}
