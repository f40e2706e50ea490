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

/// <summary>A flower path event: when it runs, how it looks, and what there is to do.</summary>
public abstract class FlowerPathConfig : ScheduledEventConfig
{
    public new interface IFields : ScheduledEventConfig.IFields
    {
        new int Id { get; set; }
        int UnlockId { get; }
        int OpenId { get; }
        int MaxDay { get; }
    }

    public abstract FlowerLotteryConfig lottery { get; }

    public int unlockId => Fields.UnlockId;
    public int openId => Fields.OpenId;
    public int maxDay => Fields.MaxDay;

    private IFields Fields => (IFields)this;

    public void reload(int id)
    {
        Fields.Id = id;
        ReloadLooks();
        lottery?.reload();
        ReloadShops();
    }

    /// <summary>Exchange, tasks and packs.</summary>
    protected abstract void ReloadShops();
}
