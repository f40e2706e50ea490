/*
 * Narrows the costumes down in two steps: reloadSuit picks the weapon type and reloadEquipment the
 * slot, and curDataList follows from both. Call reload first, as it sets the nodes and the weapon
 * types, then setWeaponType, which fills the tabs and the list. Rendered cards wait in bareCards
 * for their figures. TryOn changes only the figure on screen; EndTrying brings the real outfit
 * back when the player's data reports a costume put on or taken off.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The wardrobe: costumes by weapon type and slot. The hero above wears those of the chosen type.</summary>
public partial class VanityNode
{
    /// <summary>A list with fewer costumes ends with a card that announces more.</summary>
    private const int FullList = 3;

    /// <summary>Cards still without a figure. One figure is loaded per frame, because that takes a while.</summary>
    private readonly Queue<VanityCellNode> bareCards = [];

    /// <summary>
    /// The order of the weapon tabs. An id that is missing here gets index -1 and so comes first.
    /// </summary>
    private static readonly int[] WeaponSortList = [WeaponCategory.Skin, WeaponCategory.Common, .. WeaponCategory.AllByWQ];

    private EducationNode educationNode = null!;
    private HeroSaNode heroSaNode = null!;
    private List<WeaponCategory> weaponCategoryList = [];
    private WeaponCategory? curWeaponCategory;
    private int curSlot;

    /// <summary>
    /// Empty until a weapon type is chosen, or if the type has no such slot, so callers needn't
    /// check.
    /// </summary>
    public List<VanityData> curDataList => Slots.GetValueOrDefault(curSlot) ?? [];

    private EducationData educationData => educationNode.mainData;

    private Dictionary<int, List<VanityData>> Slots =>
        curWeaponCategory == null ? [] : educationData.vanityDataRoot!.classfiedDatas[curWeaponCategory.id];

    protected override void OnCreated()
    {
        additionInfoBtn.Clicked.Add(onClickVanityInfoBtn);
        // The index just past the last costume belongs to the closing card, which the renderer
        // below leaves alone.
        list.ChooseItem = index => index < curDataList.Count ? VanityCellNode.URL : VanityEmptyCellNode.URL;
        list.RenderItem = (index, item) =>
        {
            if (item is not VanityCellNode card)
                return;

            card.reload(educationNode, curDataList[index], TryOn);
            bareCards.Enqueue(card);
        };
    }

    public void reload(EducationNode educationNode, HeroSaNode heroSaNode)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.heroSaNode) = (educationNode, heroSaNode);
        Scope.EveryFrame(_ =>
        {
            if (bareCards.TryDequeue(out var card))
                card.ShowFigure();
        });
        // Tabs come from the types that have costumes, so looking one up in classfiedDatas finds
        // its entry. Without a data root there are no tabs.
        var kinds = educationData.vanityDataRoot?.classfiedDatas.Keys.ToList() ?? [];
        weaponCategoryList = [.. kinds.OrderBy(static id => Array.IndexOf(WeaponSortList, id)).Select(static id => WeaponCategory.Weapons[id])];
        Scope.Listen(educationData, it =>
        {
            // Owning a costume changes the total, wearing it doesn't; so the first two events
            // refresh the total and the other two only the figure.
            it.gainVanityEvent += _ => reloadAddition();
            it.removeVanityEvent += _ => reloadAddition();
            it.equipVanityEvent += _ => EndTrying();
            it.unEquipVanityEvent += _ => EndTrying();
        });
    }

    /// <summary>Keeps the present choice if there are no costumes for this weapon type.</summary>
    public void setWeaponType(int weaponType)
    {
        // Tries the wanted type, then the present one, then the first in the list; with an empty
        // list nothing happens.
        if ((weaponCategoryList.Find(kind => kind.id == weaponType) ?? curWeaponCategory ?? weaponCategoryList.FirstOrDefault()) is { } kind)
            reloadSuit(kind);
    }

    public static void onClickVanityInfoBtn() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("系统介绍"),
        LocalizedUtils.StringForKey("1.花费宝石即可购买时装，提升武器熟练度，可以解锁时装半价折扣\n2.购买时装，即可提升对应的武器类型的属性值，无需穿戴！多件时装之间可以累加噢～\n3.每种武器类型，可以穿戴1件武器时装和头盔时装\n4.穿戴时装后，时装的穿戴作用即可对武器生效～\n5.穿戴通用类型的时装，获得及穿戴的作用可以和各个武器类型的时装作用叠加喔～"),
        SimpleAlertWindowType.NoBtn)
    { alignType = Align.Left });

    private void reloadSuit(WeaponCategory kind)
    {
        // Set first, because Slots, the figure and the total below depend on it. The smallest slot
        // id is then opened, so a type needs at least one slot.
        curWeaponCategory = kind;
        tabList2.Fill(weaponCategoryList, (VanityTabBtn2 tab, WeaponCategory other) =>
        {
            tab.reload(educationNode, other);
            tab.Selected = other == kind;
            // Bound to the tab's own scope after tab.reload, which renews that scope; bound before
            // it, the handler would be lost.
            tab.Scope.On(tab.Clicked, () => reloadSuit(other));
        });
        reloadSa();
        reloadEquipment(Slots.Keys.Min());
        reloadAddition();
    }

    private void reloadEquipment(int slot)
    {
        curSlot = slot;
        tabList.Fill(Slots.Keys.Order().ToList(), (VanityTabBtn tab, int other) =>
        {
            tab.reload(educationNode, curWeaponCategory!, EquipmentSlot.Slots[other]);
            tab.Selected = other == slot;
            tab.Scope.On(tab.Clicked, () => reloadEquipment(other));
        });
        list.ItemCount = 0;
        // Has to stand between emptying and filling the list: it drops cards of the former slot,
        // while rendering the new ones fills the queue again.
        bareCards.Clear();
        // Two costumes give 3 items, the last being the card that announces more; three costumes
        // give 3 items and no such card.
        list.ItemCount = curDataList.Count + (curDataList.Count < FullList ? 1 : 0);
        // Comes after filling the list; marked earlier, the offers would count as seen before the
        // cards could show their dots.
        educationData.checkVanityHalfCostRedPoint(curDataList);
    }

    private void reloadSa()
    {
        // Either part can be missing: without a suit for this type, or without costumes for it,
        // null is passed on.
        var (hero, kind) = (educationData.heroData, curWeaponCategory!.id);
        heroSaNode.animeNode.reload(
            Array.Find(hero.suitList, suit => suit.weapon?.config.weaponType == kind), hero.vanities.GetValueOrDefault(kind));
    }

    /// <summary>Only dresses the figure on screen, with copies of the outfit and the costume.</summary>
    private void TryOn(VanityConfig costume)
    {
        if (educationData.heroData.vanities.GetValueOrDefault(costume.weaponType)?.shadowCopy() is not { } outfit)
            return;

        // A new object made from the config, so an owned costume's state isn't touched. It counts
        // as worn and has the highest sorting order, ahead of what the copied outfit already
        // holds.
        var tried = new VanityData();
        tried.reloadByConfig(costume);
        (tried.equiped, tried.equipSortingOrder) = (true, int.MaxValue);
        outfit.addVanity(tried, setEquip: false);
        heroSaNode.animeNode.reload(outfit);
        UIEffect.Play(UIEffect.Arrival, heroSaNode, heroSaNode.Size / 2, 3);
    }

    /// <summary>Ends trying on, when the player really puts a costume on or takes one off.</summary>
    private void EndTrying()
    {
        // A tried outfit is a copy and so isn't among the hero's own. If one of his own is on
        // screen, nothing needs to be loaded again.
        if (heroSaNode.animeNode.vanitySuitData is { } shown && !educationData.heroData.vanities.ContainsValue(shown))
            reloadSa();
    }

    private void reloadAddition()
    {
        // Events can arrive before a weapon type is chosen.
        if (curWeaponCategory is not { } kind)
            return;

        // Adds up the costumes owned in every slot of this type, worn or not: attack bonuses of
        // 100 and 50 show as 150. A lookup gives an empty sequence for a property without bonuses,
        // so its sum is 0.
        var bonuses = Slots.Values.SelectMany(static slot => slot).Where(static costume => costume.alreadyOwned)
            .SelectMany(static costume => costume.config.Bonuses).ToLookup(static bonus => bonus.Property, static bonus => bonus.Value);
        additionLabel.Text = LocalizedUtils.Format(
            "{0}时装加成: [color=#ff7a00]<img src='ui://CommonUI/attackIcon'  height=65 width=65 />+{1}<img src='ui://CommonUI/healthIcon'  height=85 width=85 />+{2}[/color]",
            LocalizedUtils.StringForKey(kind.name), Sum(BattleProperty.Attack), Sum(BattleProperty.Health));

        string Sum(string property) => ObjectConvert.toMPString(bonuses[property].Sum());
    }
}
