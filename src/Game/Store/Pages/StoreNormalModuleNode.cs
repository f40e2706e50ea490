namespace StoreUI;

/// <summary>A plain shelf. It is hidden while none of its cards is visible.</summary>
public partial class StoreNormalModuleNode : BaseStoreModuleNode
{
    protected override UIList Cards => list;

    protected override void reloadList()
    {
        // Small items are compartments of one piece of furniture.
        if (moduleData.config.columnType == StoreColumnType.small)
            list.LineGap = list.ColumnGap = 0;
        base.reloadList();
    }

    protected override void reloadHeight()
    {
        Visible = itemNodeList.Exists(static card => card.Visible);
        base.reloadHeight();
    }
}

/// <summary>A shelf of chests, with a button for their chances.</summary>
public sealed partial class StoreChestModuleNode : StoreNormalModuleNode
{
    protected override void OnCreated() => infoBtn.Clicked.Add(onClickInfoBtn);

    private void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new StoreModuleInfoWindow(moduleData));
}
