using Google.Protobuf.Collections;

namespace Game.Events;

// YLXX and XMWC are one event under two names: a path of prizes with tasks and shops beside it. Each has protobuf messages of its
// own with the same fields. The messages derive from the classes of this folder, which hold the common code.

/// <summary>The entries of a flower path event.</summary>
public abstract class FlowerPathConfigRoot<TConfig> : ISimpleProtobufConfigRoot<TConfig> where TConfig : FlowerPathConfig
{
    /// <summary>The entries by id. Entry 1 is the running event.</summary>
    public abstract MapField<int, TConfig> configs { get; }

    /// <summary>
    /// Takes each entry's id from its key, whatever the entry itself says. The same holds for every table below.
    /// </summary>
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
