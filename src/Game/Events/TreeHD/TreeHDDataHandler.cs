namespace Game.Events;

/// <summary>A tree full of rewards.</summary>
public sealed class TreeHDDataHandler : SimpleDataHandler<TreeHDConfigRoot, TreeHDDataRoot, TreeHDDataHandler>
{
    public override string module => "treeHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class TreeHDConfigRoot : NSConfigObject;

public sealed class TreeHDDataRoot : UnitSimpleData<TreeHDConfigRoot>;
