using System.Numerics;
using System.Reflection;
using Engine;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Previews;
using SkiaSharp;

namespace Preview;

/// <summary>Shows the item, or takes the steps of a screen with sample data.</summary>
internal sealed class Stage(PreviewOptions options)
{
    /// <summary>In seconds. A longer one counts as this, so that a slow machine has frames enough for each step.</summary>
    private const float LongestFrame = 0.05f;

    private static readonly Color Ground = Color.Parse("93A8A3");

    private readonly Dictionary<string, string> pages = [];
    private int stepsWanted;
    private float pause;
    private UIObject? item;
    private Graph ground = null!;

    public static SortedDictionary<string, Type> Previews { get; } = PreviewWalk.Find(typeof(Game.UI.PackageBinders).Assembly);

    /// <summary>None if an item is shown.</summary>
    public Engine.UI.Previews.Preview? Screen { get; private set; }

    public int StepsDone { get; private set; }

    /// <summary>Whether a step has just begun. If it taps, that takes some frames.</summary>
    public bool IsActing => pause > PreviewWalk.SecondsAfterStep / 2;

    /// <summary>Whether all steps are taken, and the last one has had its time.</summary>
    public bool IsAtEnd => StepsDone >= (Screen?.Steps.Count ?? 0) && pause <= 0;

    public IReadOnlyList<Controller> Controllers { get; private set; } = [];

    public IReadOnlyList<Transition> Transitions { get; private set; } = [];

    private Vector2 Size => item?.Size ?? UIRoot.Instance.Size;

    private bool IsFullScreen => item == null || item.Size == UIRoot.Instance.Size;

    /// <summary>The answer to a name that shows nothing, with the previews whose names resemble it.</summary>
    public string NothingFound
    {
        get
        {
            var start = options.Name[..Math.Min(4, options.Name.Length)];
            var similar = string.Join(", ", Previews.Keys.Where(name => name.Contains(start, StringComparison.OrdinalIgnoreCase)));
            return $"there is no '{options.Name}'" + (similar == "" ? "" : $"; there are {similar}");
        }
    }

    /// <summary>Builds everything, also again after a change of its layout; pages that were turned stay so.</summary>
    /// <returns>False if there is no such thing.</returns>
    public bool Show()
    {
        foreach (var controller in Controllers)
            pages[controller.Name] = controller.SelectedPage;
        item = null;
        Game.UI.PopupManager.Instance.HideAllWindow(); // first: otherwise the next line would dispose the shared dark layer behind them
        UIRoot.Instance.RemoveChildren(dispose: true);
        ground = new Graph { Name = "ground", Touchable = false };
        ground.DrawRect(UIRoot.Instance.Width, UIRoot.Instance.Height, 0, Color.Clear, Ground);
        UIRoot.Instance.AddChildAt(ground, 0);
        return options.Name.Contains('/') ? ShowItem() : ShowScreen();
    }

    /// <summary>One step more, in the window.</summary>
    public void WantStep() => stepsWanted = Math.Max(stepsWanted, StepsDone) + 1;

    /// <summary>Takes the next step and plays the frames that it needs. Only without a window.</summary>
    /// <param name="seconds">After a step that does something.</param>
    public void PlayStep(float? seconds = null)
    {
        var step = Screen!.Steps[StepsDone++];
        Guard.Run(Play, $"the step '{step.Name}'");

        void Play()
        {
            if (!PreviewWalk.Take(step, seconds))
                Log.Error($"{options.Name}: expected that {step.Name}");
        }
    }

    /// <summary>
    /// For each frame in the window: ticks off expectations as they are met, and takes the steps that are wanted, those before a reload too. Each has the
    /// time that it has in the tests before the next one begins.
    /// </summary>
    public void CatchUp()
    {
        pause -= MathF.Min(Time.UnscaledDelta, LongestFrame);
        if (Screen?.Steps.ElementAtOrDefault(StepsDone) is not { } step)
            return;

        if (step.IsSo is { } isSo)
        {
            var isMet = isSo();
            if (!isMet && !(options.Walks && pause < -PreviewWalk.SecondsToExpect))
                return;

            StepsDone++;
            pause = Math.Max(pause, 0);
            if (!isMet)
                Log.Error($"{options.Name}: expected that {step.Name}");
        }
        else if (pause <= 0 && (options.Walks || StepsDone < stepsWanted))
        {
            StepsDone++;
            pause = PreviewWalk.SecondsAfterStep;
            Guard.Run(step.Act!, $"the step '{step.Name}'");
        }
    }

    /// <summary>A whole screen has the width that was asked for; an item keeps its own size, with a margin.</summary>
    public void SavePicture(string file)
    {
        const int margin = 80;
        var size = IsFullScreen ? Size : Size + new Vector2(2 * margin);
        var corner = (UIRoot.Instance.Size - size) / 2;
        var scale = IsFullScreen ? options.Width / (double)size.X : 1;
        using var surface = SKSurface.Create(new SKImageInfo((int)Math.Round(size.X * scale), (int)Math.Ceiling(size.Y * scale)));
        surface.Canvas.Clear(SKColors.Black);
        surface.Canvas.Scale((float)scale);
        surface.Canvas.Translate(-corner.X, -corner.Y);
        GameLoop.Draw(new Canvas(surface.Canvas));
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// <summary>"tab:weapon; mark:new"</summary>
    public void Turn(string choices)
    {
        foreach (var choice in choices.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var colon = choice.IndexOf(':');
            var controller = Controllers.FirstOrDefault(each => colon > 0 && each.Name == choice[..colon]);
            if (controller == null || !controller.HasPage(choice[(colon + 1)..]))
                Log.Error($"there is no page '{choice}'");
            else
                controller.SelectedPage = choice[(colon + 1)..];
        }
    }

    private bool ShowItem()
    {
        item = UIPackages.Create("ui://" + options.Name);
        if (item == null)
            return false;

        var parts = new List<UIComponent>();
        Collect(item, parts);
        Controllers = parts.SelectMany(part => part.Controllers.ToArray()).ToList();
        Transitions = parts.SelectMany(part => part.Transitions.ToArray()).ToList();
        foreach (var controller in Controllers)
        {
            if (pages.TryGetValue(controller.Name, out var page) && controller.HasPage(page))
                controller.SelectedPage = page;
        }

        item.Position = (UIRoot.Instance.Size - item.Size) / 2 + item.Pivot * item.Size * (item.PivotIsAnchor ? 1 : 0);
        UIRoot.Instance.AddChild(item);
        return true;
    }

    private bool ShowScreen()
    {
        if (!Previews.TryGetValue(options.Name, out var type))
            return false;

        Game.App.GameSoundManager.startConfigAll();
        try
        {
            Screen = (Engine.UI.Previews.Preview)Activator.CreateInstance(type)!;
        }
        catch (TargetInvocationException exception)
        {
            Log.Error(exception.InnerException!, type.Name);
            return false;
        }

        ground.Visible = !Screen.ShowsField;
        (stepsWanted, StepsDone) = (Math.Max(stepsWanted, StepsDone), 0);
        return true;
    }

    /// <summary>The item itself, and the bodies of a window with it.</summary>
    private static void Collect(UIObject? thing, List<UIComponent> parts)
    {
        if (thing is not UIComponent component)
            return;

        parts.Add(component);
        Collect(component.GetChild("adapterNode"), parts);
        Collect(component.GetChild("mainNode"), parts);
        Collect(component.GetChild("contentNode"), parts);
    }
}
