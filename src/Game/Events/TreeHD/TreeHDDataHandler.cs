namespace Game.Events;

/// <summary>The tree on which prizes hang.</summary>
public sealed class TreeHDDataHandler : SimpleDataHandler<TreeHDConfigRoot, TreeHDDataRoot, TreeHDDataHandler>
{
    public override string module => "treeHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

/// <summary>The trees of all tree events. Their tasks start over by the clock.</summary>
public sealed class TreeHDDataRoot : SimpleDataRoot<TreeHDConfig, TreeHDData, TreeHDConfigRoot>, IUpdateTimeObject
{
    public bool updateByNtpTime(int ntpTime) => dataList.Count(tree => tree.updateByNTPTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, TreeHDDataHandler.Instance);
    }
}
