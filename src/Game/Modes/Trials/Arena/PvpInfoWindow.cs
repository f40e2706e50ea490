/*
 * Builds the arena's rules as text from the current theme and its successors. getContent computes
 * one set of values and formats each entry of Rules with it, and OnInit writes the result into the
 * window once. Whether callBack is given decides the confirm button's text and whether the window
 * stays open behind the reward list.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Explains the arena: the current theme and the next three, their effects on weapons, and the tiers.</summary>
/// <param name="callBack">Goes on to the arena.</param>
public sealed class PvpInfoWindow(Action? callBack) : BattleWindow<PvpInfoMainNode, PvpInfoNode>
{
    private const int Day = 24 * 3600;
    private const int PeriodDays = PTTConst.PttPeriod / Day;

    /// <summary>
    /// The placeholders refer to the one argument list in getContent: {0} is the period, {1} the
    /// theme, {2} to {7} alternate days and following themes, {8} is the bonus and {9} the penalty
    /// clause. Changing the order there changes the meaning here.
    /// </summary>
    private static readonly string[] Rules =
    [
        "1、每{0}天轮转1次比拼主题，[color=#f29900]本期为{1}，{2}天后为{3}，{4}天后为{5}，{6}天后为{7}[/color]。主题不同，对应对手也不同。",
        "2.用主题武器可获得额外攻击力加成，用非主题武器则攻击力减少。攻击加成/减少会随所在段位及心法变化。[color=#f29900]本期使用{1}武器，攻击力额外提升{8}[/color]{9}",
        "3、限定时间和对手交手，造成伤害获得得分，根据得分在英雄榜进入段位。",
        "4.每周结算后，起始段位会在你上一轮在该主题中历史最佳的段位上降低1段",
    ];

    private PTTDataRoot Themes => educationData.pttDataRoot;

    public string getTitle() => Themes.currData is { } theme ? LocalizedUtils.Format("本期比拼主题:{0}", NameOf(theme)) : "";

    public string getContent()
    {
        if (Themes.currData is not { } current)
            return "";

        // Theme 0 is replaced by the fallback for names, successors and penalty, while the bonus
        // below still uses the current theme's weapon type. The chain needs three successors.
        var theme = current.id == 0 ? Themes.getData(PTTDataRoot.FallbackId)! : current;
        var (first, second, third) = (theme.nextData!, theme.nextData!.nextData!, theme.nextData.nextData!.nextData!);
        // Counts a day that has begun: 86401 seconds left give 2. A deadline that has passed still
        // gives 1, so the text doesn't show zero or negative days.
        var days = Math.Max(0, Themes.deadline - NTPManager.Instance.time - 1) / Day + 1;
        // Only a negative value produces the penalty clause, with its sign turned: -0.2 is shown
        // as 20%. Otherwise {9} stays empty.
        var other = TrialThemes.Malus(educationData, theme);
        var penalty = other >= 0 ? "" : LocalizedUtils.Format(
            "，使用{0}、{1}、{2}武器，攻击力减少{3}", Marked(NameOf(first)), Marked(NameOf(second)), Marked(NameOf(third)), Marked(Percent(-other)));
        return string.Join('\n', Rules.Select(rule => LocalizedUtils.Format(
            rule, PeriodDays, NameOf(theme), days, NameOf(first), days + PeriodDays, NameOf(second), days + 2 * PeriodDays,
            NameOf(third), Percent(TrialThemes.Bonus(educationNode, current.config.weaponType)), penalty)));
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.confirmBtn.Clicked.Add(onClickCloseBtn);
        viewNode.rewardViewBtn.Clicked.Add(onClickRewardViewBtn);
        viewNode.bgLabel.Icon = $"ui://TrialUI/pvpBanner{Themes.currData?.config.weaponType ?? 0}";
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("英雄大会规则");
        viewNode.titleLabel.Text = getTitle();
        viewNode.contentLabel.Text = getContent();
        viewNode.confirmBtn.Text = LocalizedUtils.StringForKey(callBack != null ? "前往英雄大会" : "好的");
    }

    private static string NameOf(PTTData theme) => LocalizedUtils.StringForKey(theme.config.name);

    private static string Marked(string text) => StringConvert.colorString(text, "#f29900");

    private static string Percent(double rate) => LocalizedUtils.Format("{0:0}%", rate * 100);

    private void onClickCloseBtn()
    {
        // Blocks further input first, so that a second tap can't invoke the callback again.
        Touchable = false;
        callBack?.Invoke();
        CloseBtnEvent();
    }

    private void onClickRewardViewBtn()
    {
        PopupManager.Instance.ShowWindow(new RankRewardInfoWindow(educationData.rankData));
        // With a callback the window stays open, so the player can still go on to the arena after
        // looking at the rewards.
        if (callBack == null)
            CloseBtnEvent();
    }
}
