namespace Game.Social;

/// <summary>The player's friends.</summary>
public sealed class FriendDataHandler : SimpleDataHandler<FriendConfig, FriendData, FriendDataHandler>
{
    public override string module => "friend";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: friends
public sealed class FriendConfig : NSConfigObject;

public sealed class FriendData : UnitSimpleData<FriendConfig>;
