using Messages;

namespace Game.Meta;

/// <summary>The channels that the server has closed. Not saved: the game asks the server again after each start.</summary>
public sealed class RewardChannelData : UnitSimpleData<RewardChannelConfig>
{
    public HashSet<string> forbiddenChannel { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        forbiddenChannel = [];
    }

    public void reloadDataByModel(RewardChannelGetModel model)
    {
        forbiddenChannel.Clear();
        forbiddenChannel.UnionWith(model.ForbiddenChannels);
    }

    public bool isChannelForbidden(string channel) => forbiddenChannel.Contains(channel);
}

/// <summary>Channels have nothing to configure.</summary>
public sealed class RewardChannelConfig : NSConfigObject;
