using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>A table of an event. A message derives from it and hands its own entries on in <see cref="reload"/>.</summary>
public abstract class TicketTable : NSConfigObject
{
    public virtual void reload() { }
}

/// <summary>What the event asks of the player.</summary>
public class TicketTaskConfig : TicketTable
{
    public IReadOnlyDictionary<int, EventTaskConfig> tasks { get; internal set; } = new Dictionary<int, EventTaskConfig>();

    /// <summary>Rewards for numbers of claimed tasks; an event may have none.</summary>
    public IReadOnlyDictionary<int, EventTaskStageConfig> stage { get; private set; } = new Dictionary<int, EventTaskStageConfig>();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        tasks = parameters.objectDictValueByDict<EventTaskConfig>("tasks");

    /// <param name="boxes">Come with every task.</param>
    protected void Reload<TTask, TStage>(
        MapField<int, TTask> tasks, MapField<int, TStage> stages, MapField<string, ProtobufLuckyBoxConfig> boxes)
        where TTask : EventTaskConfig where TStage : EventTaskStageConfig
    {
        tasks.Reload((id, task) => task.reload(id, boxes));
        stages.Reload(static (id, stage) => stage.reload(id));
        (this.tasks, stage) = (tasks.As<TTask, EventTaskConfig>(), stages.As<TStage, EventTaskStageConfig>());
    }
}

/// <summary>What he gets for the event's tickets.</summary>
public class TicketExchangeConfig : TicketTable
{
    /// <summary>What a message says of a page.</summary>
    public interface IPage
    {
        int Id { set; }
        string Name { get; }
        RepeatedField<int> Categories { get; }
    }

    /// <summary>What a message says of a category.</summary>
    public interface ICategory
    {
        int Id { get; set; }
        string Name { get; }
    }

    public IReadOnlyDictionary<int, ExchangeCellConfig> cells { get; private set; } = new Dictionary<int, ExchangeCellConfig>();

    /// <summary>Its pages from left to right; one without a name where the event knows no pages.</summary>
    public IReadOnlyList<ExchangePage> pages { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => Read<ExchangeCellConfig>(parameters, "categories");

    protected void Read<TCell>(Dictionary<string, object?>? parameters, string categoriesKey) where TCell : ExchangeCellConfig, new()
    {
        var names = parameters.dictionaryValue(categoriesKey) ?? [];
        cells = parameters.objectDictValueByDict<TCell>("cells").As<TCell, ExchangeCellConfig>();
        pages = [new("", [.. names.Select(entry => Category(
            ObjectConvert.toInt(entry.Key), (entry.Value as Dictionary<string, object?>).stringValue("name", "")!))])];
    }

    protected void Reload<TCell, TCategory, TPage>(
        MapField<int, TCell> cells, MapField<int, TCategory> categories, MapField<int, TPage> pages)
        where TCell : ExchangeCellConfig where TCategory : ICategory where TPage : IPage
    {
        Reload(cells);
        categories.Reload(static (id, category) => category.Id = id);
        pages.Reload(static (id, page) => page.Id = id);
        this.pages = [.. pages.InOrderOfIds().Select(page => new ExchangePage(
            page.Name, [.. categories.Pick(page.Categories).Select(category => Category(category.Id, category.Name))]))];
    }

    /// <summary>For an event without categories: all on one page.</summary>
    protected void Reload<TCell>(MapField<int, TCell> cells) where TCell : ExchangeCellConfig
    {
        cells.Reload(static (id, cell) => cell.reload(id));
        this.cells = cells.As<TCell, ExchangeCellConfig>();
        pages = [new("", [Category(0, "")])];
    }

    private ExchangeCategory Category(int id, string name) =>
        new(id, name, [.. cells.Values.Where(cell => cell.categoryId == id).OrderBy(static cell => cell.order)]);
}

/// <param name="Name">A source sentence; empty for none.</param>
public sealed record ExchangePage(string Name, IReadOnlyList<ExchangeCategory> Categories);

/// <param name="Id">Some have cards of their own: <see cref="FlowerExchangeCategory"/>.</param>
/// <param name="Name">A source sentence; empty for none.</param>
public sealed record ExchangeCategory(int Id, string Name, IReadOnlyList<ExchangeCellConfig> Cells);

/// <summary>The event's packs.</summary>
public class TicketPackConfig : TicketTable
{
    public IReadOnlyDictionary<int, EventPackConfig> cells { get; internal set; } = new Dictionary<int, EventPackConfig>();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        cells = parameters.objectDictValueByDict<EventPackConfig>("cells");

    protected void Reload<TCell>(MapField<int, TCell> cells, Action<int, TCell> reload) where TCell : EventPackConfig
    {
        cells.Reload(reload);
        this.cells = cells.As<TCell, EventPackConfig>();
    }
}
