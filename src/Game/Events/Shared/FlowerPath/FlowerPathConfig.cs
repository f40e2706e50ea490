using Google.Protobuf.Collections;

namespace Game.Events;

// YLXX and XMWC are one event under two names: a path of prizes with tasks and shops beside it. Each has messages of its own, whose
// fields and numbers are the same; what follows from them is written once, in the classes of this folder, from which the messages derive.

/// <summary>The runs of a flower path event.</summary>
public abstract class FlowerPathConfigRoot<TConfig> : ISimpleProtobufConfigRoot<TConfig> where TConfig : FlowerPathConfig
{
    /// <summary>Entry 1 is the running event.</summary>
    public abstract MapField<int, TConfig> configs { get; }

    /// <summary>Here and in every table below the key is the id, whatever the entry itself says.</summary>
    public void reload() => configs.Reload(static (id, entry) => entry.reload(id));
}

/// <summary>A flower path event: an event with tickets, which the player spends on a path of prizes.</summary>
public abstract class FlowerPathConfig : ScheduledEventConfig
{
    public abstract FlowerLotteryConfig lottery { get; }

    public abstract void reload(int id);

    protected void Reload(int id, TicketTaskConfig? task, TicketExchangeConfig? exchange, TicketPackConfig? pack)
    {
        ReloadLooks(id);
        lottery?.reload();
        ReloadShops(task, exchange, pack);
    }
}
