using EducationUI;

namespace TalentUI;

/// <summary>The page of the sects, with the player's Contribution and what all books add to attack and health.</summary>
public partial class SectBookNode
{
    private readonly Dictionary<string, double> bookAdditionDict = [];
    private EducationNode educationNode = null!;

    public double additionAttack { get; private set; }

    public double additionHealth { get; private set; }

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.BindResource(
            Resource.Contribution, () => resourceNode.Text = $"{educationData.resourceShowCount(Resource.Contribution)}");
        Scope.Listen(educationData, it =>
        {
            it.gainBookAction += _ => RecountSoon();
            it.resetSectBookAction += (_, _) => RecountSoon();
        });
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += OnTabChange);
        reloadBookAddition(null);
        reloadAdditionDesc();
    }

    /// <summary>Adds one sect to the list with each step.</summary>
    public IEnumerable<SectBookSectNode> FillSects() =>
        list.FillOneByOne(educationData.sectDataRoot.dataList, (SectBookSectNode row, SectData sect) => row.reload(educationNode, sect));

    /// <summary>Sums the properties of all learned books.</summary>
    public void reloadBookAddition(BookData? bookData)
    {
        bookAdditionDict.Clear();
        var learned = educationData.bookDataRoot.dataList.Where(static book => book.IsLearned);
        foreach (var (property, value) in learned.SelectMany(static book => book.config.propertys))
            bookAdditionDict[property] = bookAdditionDict.GetValueOrDefault(property) + value;
    }

    public void reloadAdditionDesc()
    {
        if (educationNode.battleObject?.hero is not { } hero)
            return;

        additionAttack = Addition(hero, BattleProperty.Attack, BattleProperty.AttackRate);
        additionHealth = Addition(hero, BattleProperty.Health, BattleProperty.HealthRate);
        additionDescLabel.Text = LocalizedUtils.Format(
            "秘籍总加成:[color=#ff7a00]<img src='ui://CommonUI/attackIcon'  height=75 width=75 />+{0}<img src='ui://CommonUI/healthIcon'  height=95 width=95 />+{1}[/color]",
            ObjectConvert.toMPString(additionAttack),
            ObjectConvert.toMPString(additionHealth));
    }

    protected override void OnCreated() => resetBtn.Clicked.Add(onClickResetBtn);

    /// <summary>Updates the label after a moment, when the hero's properties have changed.</summary>
    private void RecountSoon()
    {
        reloadBookAddition(null);
        Scope.After(0.5f, reloadAdditionDesc);
    }

    /// <summary>The difference between the value with the books and the value without them.</summary>
    private double Addition(Hero hero, string flat, string rate)
    {
        var basic = flat == BattleProperty.Attack ? hero.heroConfig.basic.attack : hero.heroConfig.basic.health;
        var (amount, factor) = (basic + hero.getProperty(flat), 1 + hero.getProperty(rate));
        return factor * amount - (factor - bookAdditionDict.GetValueOrDefault(rate)) * (amount - bookAdditionDict.GetValueOrDefault(flat));
    }

    private void OnTabChange(EduTab before, EduTab tab)
    {
        if (tab != EduTab.Talent)
            return;

        reloadAdditionDesc();
        var waiting = educationData.sectDataRoot.dataList.FindIndex(sect => sect.book.bookList.Exists(
            book => educationNode.redPointManager.getRedPointObj(RedPointKey.SectBook + book.id).isRedPoint));
        if (waiting >= 0)
            list.ScrollToItem(waiting, atStart: true);
    }

    private void onClickResetBtn()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.ResetSectBook))
            return;

        var refund = educationData.getResetSectBookReward();
        if (refund.count == 0)
            Toast.Show("还未领悟任何门派秘籍，无法重置");
        else
            PopupManager.Instance.ShowWindow(new ResetBookWindow(refund, ResetBooks, ResetBookType.Sect));
    }

    private void ResetBooks()
    {
        educationData.resetAllSectBook(returnResource: true);
        Toast.Show("秘籍已重置");
        educationData.statCZMPMJ();
    }
}
