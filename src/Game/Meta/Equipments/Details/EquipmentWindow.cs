/*
 * Runs the item window in three forms, set by the constructor: a lone piece, the pieces of one
 * kind, or a slot with tabs by weapon type. OnInit settles the loadout, subscribes, chooses the
 * tab, fills the list and then selects a piece. selectEquipment is the way to change the
 * selection: it informs the cells and reloads the view. Added and removed pieces mark the list for
 * a refill in the next frame, while tabs and closing windows refill it at once.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The item window: one piece with its upgrades, and below it the pieces that could replace it.</summary>
public sealed class EquipmentWindow : EquipmentFamilyWindow<EquipmentMainNode, EquipmentNode>
{
    /// <summary>
    /// Height left below the view when the list is hidden.
    /// </summary>
    private const float FootWithoutList = 64;

    /// <summary>
    /// All comes first in both arrays, so index 0 is the fallback tab. There are six tab buttons,
    /// and a further entry would have none.
    /// </summary>
    private static readonly int[] Tabs1 = [WeaponCategory.All, .. WeaponCategory.AllByWQ];
    private static readonly int[] Tabs2 = [WeaponCategory.All, .. WeaponCategory.AllByZB];

    private readonly WindowType windowType;
    private readonly int slotId;
    private readonly EquipmentData? equipmentData;
    /// <summary>
    /// Null for an empty slot and for a window opened for a kind, which selects from its list
    /// instead.
    /// </summary>
    private readonly EquipmentInstance? initInstance;

    /// <summary>The scroll position of each tab, by its weapon type.</summary>
    private readonly Dictionary<int, float> scollPosYDict = [];

    private int curWeaponType = WeaponCategory.All;
    private bool needReloadList;

    public EquipmentWindow(HeroSuitData suitData, int slotId, Action? callBack = null) : base(callBack) =>
        (windowType, this.suitData, this.slotId, initInstance) =
            (WindowType.Type, suitData, slotId, suitData.getInstance(slotId));

    public EquipmentWindow(HeroSuitSettingData setting, int slotId, Action? callBack = null) : base(callBack) =>
        (windowType, suitSettingData, this.slotId, initInstance) =
            (WindowType.Type, setting, slotId, setting.getInstance(slotId));

    /// <summary>
    /// Here and in the next constructor the equipment type serves as slot id, so Slots needs an
    /// entry under that number.
    /// </summary>
    public EquipmentWindow(EquipmentInstance instance, Action? callBack = null) : base(callBack) =>
        (windowType, slotId, initInstance) = (WindowType.Instance, instance.config.type, instance);

    public EquipmentWindow(EquipmentData equipmentData, Action? callBack = null) : base(callBack) =>
        (windowType, slotId, this.equipmentData) = (WindowType.Data, equipmentData.config.type, equipmentData);

    public event Action? selectedEquipChangeEvent;

    /// <summary>What the list shows: nothing, the pieces of one kind, or all pieces for one slot.</summary>
    public enum WindowType { Instance, Data, Type }

    /// <summary>
    /// Stays null while a setting is edited; selectEquipment relies on that to choose the view's
    /// reload.
    /// </summary>
    public HeroSuitData? suitData { get; private set; }

    public HeroSuitSettingData? suitSettingData { get; }

    public EquipmentInstance? selectedEquipment { get; private set; }

    public List<EquipmentInstance> equipmentList { get; private set; } = [];

    protected override string CloseNotification => GuideNotification.CloseEquipWindowNotification;

    private EquipmentListNode listNode => viewNode.listNode;

    private int equipmentType => EquipmentSlot.Slots[slotId].equipmentType;

    private int[] tabTypeList => windowType != WindowType.Type ? [] : equipmentType == Equipment.Weapon ? Tabs1 : Tabs2;

    public void selectEquipment(EquipmentInstance? instance)
    {
        // Cells hear only of a real change, but the view below is reloaded in any case. Selecting
        // the same piece again is thus the way to redraw it.
        if (selectedEquipment != instance)
        {
            selectedEquipment = instance;
            selectedEquipChangeEvent?.Invoke();
        }

        if (instance != null)
            educationData.viewEquipment(instance);
        if (suitData != null)
            viewNode.viewNode.reload(educationNode, suitData, instance);
        else
            viewNode.viewNode.reload(educationNode, suitSettingData!, instance);
    }

    public void reloadEquipment()
    {
        selectEquipment(selectedEquipment);
        reloadEquipmentList();
    }

    public void reloadEquipmentList()
    {
        // Cleared even if the method returns early, or the per-frame check would call it again in
        // each frame.
        needReloadList = false;
        if (!HasMainScreen || IsDisposed || windowType == WindowType.Instance)
            return;

        // Read before the list is filled: if filling moves the list, the Scrolled listener
        // overwrites the entry for this tab. A tab not scrolled yet gives 0, the top.
        var scrolled = scollPosYDict.GetValueOrDefault(curWeaponType);
        equipmentList = equipmentData != null
            ? EquipmentChoices.OfKind(educationData, equipmentData)
            : EquipmentChoices.ForSlot(educationData, equipmentType, curWeaponType);
        listNode.list.Fill(equipmentList, (EquipmentCellNode cell, EquipmentInstance piece) =>
        {
            cell.reload(educationNode, piece);
            cell.equipWindow = this;
            cell.Scope.On(cell.Clicked, () => selectEquipment(piece));
        });
        // A window for one kind has no tabs, so it needs no text for an empty list and no stored
        // position.
        if (windowType != WindowType.Type)
            return;

        listNode.emptyLabel.Text = EquipmentChoices.WhereToFind(equipmentType, curWeaponType);
        listNode.isEmpty.SelectedIndex = equipmentList.Count == 0 ? 1 : 0;
        listNode.list.ShowFoot(listNode.foot);
        listNode.list.Scroll!.SetPos(0, scrolled);
    }

    protected override void OnInit()
    {
        base.OnInit();
        // A window opened for a piece or a kind was given no loadout and takes the hero's current
        // one. This must come before Listen, ShowTabs and the first selection, which all read
        // suitData.
        if (suitSettingData == null)
            suitData ??= educationData.heroData.suitData;
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(EquipmentSlot.Slots[slotId].name);
        viewNode.viewNode.slotId = slotId;
        // A lone piece has nothing to choose from, so the list is hidden and the window shrinks to
        // the view plus 64.
        if (windowType == WindowType.Instance)
            (viewNode.showListNode.SelectedIndex, viewNode.Height) = (0, viewNode.viewNode.Height + FootWithoutList);

        Listen();
        listNode.list.MakeVirtual();
        listNode.list.Scroll!.Scrolled.Add(() => scollPosYDict[curWeaponType] = listNode.list.Scroll.PosY);
        listNode.resetBtn.Clicked.Add(onClickResetBtn);
        listNode.disassemblyBtn.Clicked.Add(() =>
            PopupManager.Instance.ShowWindow(new EquipmentDisassemblyWindow(equipmentType, reloadEquipmentList)));
        listNode.mergeBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow(new EquipMergeWindow()));
        Scope.BindUnlock(educationData.unlockSystemDataRoot.mergeUnlockData, isOpen => listNode.mergeBtn.Visible = isOpen);
        ShowTabs();
        reloadEquipmentList();
        // Follows the filling of the list, because a window for a kind selects its first entry. An
        // empty list or slot gives null, for which the view shows its text for an empty slot.
        selectEquipment(windowType == WindowType.Data ? equipmentList.FirstOrDefault() : initInstance);
    }

    private void Listen()
    {
        Scope.Listen(viewNode.viewNode, it => it.equipmentChangeEvent += reloadEquipment);
        Scope.Listen(educationData, it =>
        {
            it.unequipEquipmentFromSuitAction += (suit, piece) =>
            {
                if (suit == suitData) // what another loadout has worn stays selected
                    onUnEquipEquipment(piece);
            };
            // Only sets the flag, so several pieces added within a frame cost one refill.
            it.addEquipmentInstanceEvent += _ => needReloadList = true;
            it.removeEquipmentInstanceEvent += onRemoveEquipment;
            it.upgradeEquipmentSmithAction += onReloadEquipment;
            it.resetEquipmentSmithAction += onReloadEquipment;
        });
        Scope.EveryFrame(_ =>
        {
            if (needReloadList)
                reloadEquipmentList();
        });
    }

    /// <summary>Selects the tab of the loadout's weapon type first.</summary>
    private void ShowTabs()
    {
        var schools = tabTypeList;
        Button[] tabBtnList =
            [listNode.tabBtn1, listNode.tabBtn2, listNode.tabBtn3, listNode.tabBtn4, listNode.tabBtn5, listNode.tabBtn6];
        foreach (var (index, tab) in tabBtnList.Index())
            (tab.Visible, tab.Text) = index < schools.Length ? (true, EquipmentChoices.NameOfTab(schools[index])) : (false, "");
        if (schools.Length == 0)
            return;

        // A setting has no suitData, so its weapon comes from the second lookup. With no weapon in
        // either, the All tab is chosen.
        var weapon = suitData?.getInstance(EquipmentSlot.Weapon) ?? suitSettingData?.getInstance(EquipmentSlot.Weapon);
        listNode.tabCount.SelectedIndex = schools.Length > Tabs1.Length ? 1 : 0;
        // IndexOf gives -1 for a weapon type without a tab, and Max turns that into 0, the All
        // tab. The index is set before the Changed listener is added, so this first choice doesn't
        // refill the list; OnInit does that next.
        listNode.tab.SelectedIndex = Math.Max(0, Array.IndexOf(schools, weapon?.config.weaponType ?? WeaponCategory.All));
        curWeaponType = schools[listNode.tab.SelectedIndex];
        listNode.tab.Changed.Add(() =>
        {
            // Must change before the refill, which uses it both to pick the pieces and to look up
            // the scroll position.
            curWeaponType = schools[listNode.tab.SelectedIndex];
            reloadEquipmentList();
        });
    }

    private void onUnEquipEquipment(EquipmentInstance piece)
    {
        // A window for a lone piece keeps it selected, as it offers nothing else to select.
        if (piece == selectedEquipment && windowType != WindowType.Instance)
            selectEquipment(null);
    }

    private void onRemoveEquipment(EquipmentInstance piece)
    {
        onUnEquipEquipment(piece);
        // A piece that isn't listed on this tab needs no refill. A flag that is already set stays
        // set.
        needReloadList = needReloadList || equipmentList.Contains(piece);
    }

    private void onReloadEquipment(EquipmentInstance piece)
    {
        if (piece == selectedEquipment)
            selectEquipment(piece);
    }

    private void onClickResetBtn()
    {
        // Does nothing for an empty slot or a piece whose hasEdu is false. Closing the reset
        // window redraws both the view and the list.
        if (selectedEquipment is { hasEdu: true } piece)
            PopupManager.Instance.ShowWindow(new EquipmentResetWindow(piece, reloadEquipment));
    }
}
