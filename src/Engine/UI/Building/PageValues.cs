using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// The properties of an element on each page of the controllers that it follows. Code that sets such a property also sets
/// the current page's value, so that the next change of page does not undo it.
/// </summary>
public sealed class PageValues
{
    private readonly UIObject owner;
    private readonly List<PageBinding> bindings = [];

    internal PageValues(UIObject owner) => this.owner = owner;

    /// <summary>The size on a page of the controller that the size follows; the current one if it follows none.</summary>
    public Vector2 Size(int page) => Get(LayoutProperty.Size, page) is { } value ? new Vector2(value.X, value.Y) : owner.Size;

    public Vector2 Position(int page) => Get(LayoutProperty.Position, page) is { } value ? new Vector2(value.X, value.Y) : owner.Position;

    /// <summary>Takes effect at once if that page is shown.</summary>
    public void SetSize(int page, Vector2 size) => Set(LayoutProperty.Size, page, new LayoutValue(size.X, size.Y));

    public void SetPosition(int page, Vector2 position) => Set(LayoutProperty.Position, page, new LayoutValue(position.X, position.Y));

    internal void Add(PageBinding binding)
    {
        bindings.Add(binding);
        binding.Controller.Add(binding);
    }

    /// <summary>The current value counts for the current page from now on.</summary>
    internal void Record(LayoutProperty property)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property == property)
                binding.Values[binding.Controller.SelectedIndex] = owner.Get(property);
        }
    }

    /// <summary>Replaces a value on every page that has it, and so keeps what other pages do differently.</summary>
    internal void Replace(LayoutProperty property, in LayoutValue before, in LayoutValue after)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property != property)
                continue;

            for (var i = 0; i < binding.Values.Length; i++)
            {
                if (binding.Values[i].Equals(before))
                    binding.Values[i] = after;
            }
        }
    }

    /// <summary>True if its place differs from page to page.</summary>
    internal bool PlacesIt => bindings.Exists(static binding => binding.Property == LayoutProperty.Position);

    /// <summary>Its rules with those of the current pages; none if no page has any.</summary>
    internal (LayoutAxis Horizontal, LayoutAxis Vertical)? CurrentPlace
    {
        get
        {
            (LayoutAxis, LayoutAxis)? place = null;
            foreach (var binding in bindings)
            {
                if (binding.Places?[binding.Controller.SelectedIndex] is { } own)
                    place = place is { } other
                        ? (other.Item1.With(own.Horizontal), other.Item2.With(own.Vertical))
                        : (own.Horizontal, own.Vertical);
            }

            return place;
        }
    }

    /// <summary>Something that it holds on to has changed: that moves and stretches it on every page, each in its own way.</summary>
    internal void Follow(int of, in Rect from, in Rect to)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property is not (LayoutProperty.Position or LayoutProperty.Size) || owner.Place == null)
                continue;

            for (var i = 0; i < binding.Values.Length; i++)
            {
                var place = binding.Places?[i];
                var across = UIObject.Change(place?.Horizontal ?? owner.Place.Horizontal, of, from.X, from.Width, to.X, to.Width);
                var along = UIObject.Change(place?.Vertical ?? owner.Place.Vertical, of, from.Y, from.Height, to.Y, to.Height);
                binding.Change(i, binding.Property == LayoutProperty.Position
                    ? new Vector2(across.Move, along.Move)
                    : new Vector2(across.Grow, along.Grow));
            }
        }
    }

    /// <summary>It grew by itself, as a text does. Where a page holds it by its middle or end, its place there is another one.</summary>
    internal void Grow(float wider, float higher)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property != LayoutProperty.Position || owner.Place == null)
                continue;

            for (var i = 0; i < binding.Values.Length; i++)
            {
                var place = binding.Places?[i];
                binding.Change(i, new Vector2(
                    -UIObject.HeldShare(place?.Horizontal ?? owner.Place.Horizontal) * wider,
                    -UIObject.HeldShare(place?.Vertical ?? owner.Place.Vertical) * higher));
            }
        }
    }

    internal void StopTweens(bool complete)
    {
        foreach (var binding in bindings)
            binding.StopTween(complete);
    }

    private LayoutValue? Get(LayoutProperty property, int page)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property == property && page >= 0 && page < binding.Values.Length)
                return binding.Values[page];
        }

        return null;
    }

    private void Set(LayoutProperty property, int page, LayoutValue value)
    {
        foreach (var binding in bindings)
        {
            if (binding.Property != property || page < 0 || page >= binding.Values.Length)
                continue;

            binding.Values[page] = value;
            if (binding.Controller.SelectedIndex == page)
                binding.Apply(glide: false);
            return;
        }

        Log.WarnOnce($"page value {owner} {property}", $"{property} of {owner} follows no controller");
    }
}

/// <summary>One property of one element and its value on each page.</summary>
internal sealed class PageBinding : IMotion
{
    private readonly UIObject owner;
    private readonly float seconds, delay;
    private readonly Func<float, float> ease;
    private LayoutValue from, to;
    private float time = -1;

    public PageBinding(UIObject owner, Controller controller, LayoutProperty property, LayoutValue[] values, LayoutBinding? source = null)
    {
        this.owner = owner;
        Controller = controller;
        Property = property;
        Values = values;
        seconds = source?.TweenSeconds ?? 0;
        delay = source?.TweenDelay ?? 0;
        ease = Eases.Of(source?.Ease ?? LayoutEase.OutQuad);
    }

    public Controller Controller { get; }

    public LayoutProperty Property { get; }

    public LayoutValue[] Values { get; }

    /// <summary>Rules of place that hold on one page only, joined with those that hold on all.</summary>
    public LayoutPlace?[]? Places { get; init; }

    public void Change(int page, Vector2 by)
    {
        if (by != Vector2.Zero)
            Values[page] = new LayoutValue(Values[page].X + by.X, Values[page].Y + by.Y);
    }

    public void Apply(bool glide)
    {
        if (owner.IsDisposed)
            return;

        to = Values[Controller.SelectedIndex];
        if (glide && seconds > 0 && owner.OnRoot && to.Text == null)
        {
            from = owner.Get(Property);
            if (time < 0)
                Motions.Add(this);
            time = 0;
            return;
        }

        time = -1;
        Write(to);
    }

    public bool Advance(float realSeconds)
    {
        if (time < 0 || owner.IsDisposed)
            return false;

        time += realSeconds;
        var share = Math.Clamp((time - delay) / seconds, 0, 1);
        if (share >= 1)
        {
            time = -1;
            Write(to);
            return false;
        }

        Write(Eases.Between(from, to, ease(share)));
        return true;
    }

    public void StopTween(bool complete)
    {
        if (time < 0)
            return;

        time = -1;
        if (complete)
            Write(to);
    }

    private void Write(in LayoutValue value) => owner.SetForNow(Property, value);
}
