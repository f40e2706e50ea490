/*
 * Fills one cell of the bonus window and keeps it current. reload subscribes to the bonus's events
 * and draws the parts once; later, time changes lead to reloadTimeLabel and experience to
 * reloadExp. The page that reloadTimeLabel picks for showBtn also decides whether a click spends a
 * free use or goes to the tea button.
 */
using EducationUI;

namespace BattleAdsUI;

/// <summary>A battle bonus in the list: level, effect, remaining time, and the button that starts or extends it.</summary>
public partial class BattleAdsCellNode
{
    /// <summary>Remaining seconds above which no more time is offered.</summary>
    private const int TopUpBelow = 1200;

    private const float FillSeconds = 0.8f;

    private EducationData hub = null!;
    private BattleAdsData bonus = null!;

    /// <summary>The bonus whose remaining time is shown. A special bonus lasts as long as the normal one that ends first.</summary>
    private BattleAdsData timeShowData =>
        bonus is { IsSpecial: true, isActive: true } ? hub.battleAdsDataRoot.FirstToEnd ?? bonus : bonus;

    public void reload(EducationNode educationNode, BattleAdsData bonus)
    {
        Scope.Renew(educationNode);
        (hub, this.bonus) = (educationNode.mainData, bonus);
        (titleLabel.Text, iconNode.iconLoader.Url) = (bonus.name, bonus.config.url);
        activeType.SelectedPage = bonus.config.activeType;
        // Ids count from 1 and the pages repeat: with 3 pages, id 4 gives (4 - 1) % 3 = 0, the
        // first page again.
        bg.mood.SelectedIndex = (bonus.id - 1) % bg.mood.PageCount;
        Scope.Listen(bonus, it =>
        {
            it.updateActiveCountEvent += _ => reloadDesc();
            it.expChangeEvent += (_, isUpgrade) => reloadExp(isUpgrade);
            it.updateFreeCountEvent += _ => reloadTimeLabel();
        });
        // A special bonus shows the time of a normal one, so its cell must follow the whole list.
        foreach (var followed in bonus.IsSpecial ? hub.battleAdsDataRoot.adsList : [bonus])
            Scope.FollowTime(followed, reloadTimeLabel);
        upgradeAni.SetHook("changeLevel", changeLevel);
        changeLevel();

        var tea = Scope.OfferTea(bonus, () => hub.TakeBattleBonus(bonus, free: false));
        Scope.On(adsBtn.Clicked, () =>
        {
            if (showBtn.SelectedPage == "Free")
                hub.TakeBattleBonus(bonus, free: true);
            else
                tea.btnEvent();
        });
    }

    private void reloadDesc() => (descLabel.Text, descLabel2.Text) = (bonus.desc, bonus.lockDesc);

    private void reloadExp(bool isUpgrade)
    {
        // On a level gain the bar first fills up; the animation then calls changeLevel through its
        // hook, which sets the new level and its progress.
        iconNode.AnimateTo(isUpgrade ? 100 : bonus.progress * 100, FillSeconds);
        if (isUpgrade)
            Scope.After(FillSeconds, () => upgradeAni.Play());
    }

    private void changeLevel()
    {
        (iconNode.Value, iconNode.levelLabel.Text) = (bonus.progress * 100, $"Lv.{bonus.level}");
        reloadDesc();
    }

    private void reloadTimeLabel()
    {
        var shown = timeShowData;
        active.SelectedIndex = bonus.isActive ? 1 : 0;
        timeLabel.Text = shown.IsForever ? "" : shown.TimeText;
        // The order matters: a permanent bonus never reaches the time check. 1200.9 seconds are
        // cut to 1200 and still get an offer, while 1201 gives "NO", as does any bonus that isn't
        // normal.
        showBtn.SelectedPage = shown.IsForever ? "Forever"
            : !bonus.IsNormal || (int)bonus.remainTime > TopUpBelow ? "NO"
            : bonus.hasFreeCount ? "Free" : "YES";
        reloadDesc();
    }
}
