using Google.Protobuf.Collections;

namespace Game.Events;

// Several events have the same entries under names of their own. Each kind is written once, here: the event's message derives from it
// and names its IFields, which the generated properties fulfil as they are.

/// <summary>An event that resets its tasks and shops by days and weeks.</summary>
public abstract class ScheduledEventConfig
{
    public interface IFields
    {
        int Id { get; }
        int OpenByDay { get; }
        int OpenBySevenDay { get; }
        bool HasDisplay { get; }
        bool Display { get; }
        int Order { get; }
        string Name { get; }
        HDAppearanceConfig Appearance { get; }
        RepeatedField<string> ActiveModule { get; }
    }

    public int id => Fields.Id;
    public int openByDayId => Fields.OpenByDay;
    public int openBySevenDayId => Fields.OpenBySevenDay;
    public int order => Fields.Order;
    public string name => Fields.Name;
    public HDAppearanceConfig appearance => Fields.Appearance;

    /// <summary>It stands in the list of events unless the file says no.</summary>
    public bool display => !Fields.HasDisplay || Fields.Display;

    public List<string> activeModule { get; private set; } = [];

    private IFields Fields => (IFields)this;

    protected void ReloadLooks()
    {
        appearance?.reload();
        activeModule = [.. Fields.ActiveModule];
    }
}

/// <summary>A reward for reaching a total.</summary>
public abstract class MilestoneConfig : NSConfigObject
{
    public interface IFields
    {
        int RequireCount { get; }
    }

    /// <summary>A total for one that is given once; for one that repeats, how far into each pass it stands.</summary>
    public int requireCount => ((IFields)this).RequireCount;

    public SimpleRewardListConfig reward { get; protected set; } = [];

    public RuntimeCompletionReward makeSingleReward() => new(this, requireCount, isRepeat: false);

    public RuntimeCompletionReward makeRepeatableReward(int requireCountStart) =>
        new(this, requireCountStart + requireCount, isRepeat: true);
}

/// <summary>Something that an event asks of the player.</summary>
public abstract class EventTaskConfig
{
    public interface IFields
    {
        int Id { get; }
        string Desc { get; }
        string Type { get; }
        int Count { get; }
        string Calculation { get; }
        RepeatedField<int> ChestId { get; }
    }

    public int id => Fields.Id;
    public string desc => Fields.Desc;
    public int count => Fields.Count;

    /// <summary>Where chests are to be opened, those that count; all of them when it is empty.</summary>
    public RepeatedField<int> chestId => Fields.ChestId;

    /// <summary>One of <see cref="TaskType"/>.</summary>
    public int type => TaskType.GetType(Fields.Type);

    /// <summary>One of <see cref="Cal"/>.</summary>
    public int cal => Cal.Cals.GetValueOrDefault(Fields.Calculation, Cal.Add);

    public SimpleRewardListConfig reward { get; protected set; } = [];

    private IFields Fields => (IFields)this;
}

/// <summary>A pack in an event's shop.</summary>
public abstract class EventPackConfig
{
    public interface IFields
    {
        int Id { get; }
        string Type { get; }
        int VipPoint { get; }
        int MaxPurchaseCnt { get; }
        int ShopProductId { get; }
        string Reset { get; }
        string Name { get; }
        string Desc { get; }
    }

    public int id => Fields.Id;
    public int vipPoint => Fields.VipPoint;
    public int maxPurchaseCnt => Fields.MaxPurchaseCnt;
    public int shopProductId => Fields.ShopProductId;
    public string name => Fields.Name;
    public string desc => Fields.Desc;

    /// <summary>One of <see cref="EventPackType"/>.</summary>
    public int purchaseType => EventPackType.getPackType(Fields.Type);

    /// <summary>One of <see cref="EventResetType"/>.</summary>
    public int resetType => EventResetType.getResetType(Fields.Reset);

    public SimpleRewardListConfig rewards { get; protected set; } = [];

    private IFields Fields => (IFields)this;
}
