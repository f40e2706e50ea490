/*
 * Turns a LayoutItem into bytes and back through pairs of methods, one writing and one reading,
 * for each kind of value. The bytes carry no field names and no lengths of fields, so the order of
 * the calls is the format: a field added, removed or moved in a Write must change in the same way
 * in its Read, and packages baked before then no longer fit. The two entry points handle a whole
 * item and go down through elements, bindings, transitions, axes and rules to single values.
 * Optional parts are led by a byte that tells whether they follow.
 */
namespace Engine.UI.Layouts;

/// <summary>Reads and writes one item of a baked package, field by field. Both are kept side by side so that they stay alike.</summary>
internal static class LayoutCodec
{
    /// <summary>
    /// Name, Id and Kind are not written here, since LayoutFile keeps them in its directory. File
    /// and Line are not stored at all.
    /// </summary>
    public static void Write(LayoutOutput output, LayoutItem item)
    {
        output.Byte((byte)(item.HasClass ? 1 : 0));
        Write(output, item.Horizontal);
        Write(output, item.Vertical);
        Write(output, item.Settings);
        output.Count(item.Controllers.Count);
        foreach (var controller in item.Controllers)
        {
            output.Text(controller.Name);
            Write(output, controller.Pages);
            // Count is meant for numbers of 0 or more, so the initial page has to be a real index
            // and not -1.
            output.Count(controller.Initial);
        }

        output.Count(item.Elements.Count);
        foreach (var element in item.Elements)
            Write(output, element);

        output.Count(item.Transitions.Count);
        foreach (var transition in item.Transitions)
            Write(output, transition);

        Write(output, item.Frames);
        output.Text(item.Characters);
        output.Float(item.FramesPerSecond);
    }

    /// <summary>
    /// Fills an item whose Name, Id and Kind the caller has already set. The input must stand on
    /// the first byte that Write produced for this item, as nothing here checks that it does.
    /// </summary>
    public static void Read(LayoutInput input, LayoutItem item)
    {
        item.HasClass = input.Byte() != 0;
        item.Horizontal = ReadAxis(input);
        item.Vertical = ReadAxis(input);
        item.Settings = ReadSettings(input);
        // C# runs the assignments of an object initializer in the order they are written, and each
        // one moves the input forward. Sorting them differently would read the wrong bytes, here
        // and in the other initializers below.
        item.Controllers = ReadList(input, static source => new LayoutController
        {
            Name = source.Text(), Pages = ReadTexts(source), Initial = source.Count(),
        });
        item.Elements = ReadList(input, ReadElement);
        item.Transitions = ReadList(input, ReadTransition);
        item.Frames = ReadTexts(input);
        item.Characters = input.Text();
        item.FramesPerSecond = input.Float();
    }

    /// <summary>
    /// Calls itself for the cells of a list, so a cell is stored as a complete element with its own
    /// settings, bindings and cells. Line is left out and is 0 after reading.
    /// </summary>
    private static void Write(LayoutOutput output, LayoutElement element)
    {
        output.Byte((byte)element.Kind);
        output.Text(element.Name);
        // No address is written as an empty text, which ReadElement turns back into null. An empty
        // address therefore also comes back as null.
        output.Text(element.Item ?? "");
        Write(output, element.Horizontal);
        Write(output, element.Vertical);
        // Moved up by one so that NoGroup (-1) becomes 0 and takes a single byte; as -1 it would
        // take five. Group 5 is written as 6, and ReadElement subtracts the one again.
        output.Count(element.Group + 1);
        Write(output, element.Settings);
        // 1 if a condition follows, 0 if the element has none. The reader must see this byte
        // before it can know whether to read the fields of the condition.
        output.Byte((byte)(element.Shown == null ? 0 : 1));
        if (element.Shown is { } shown)
        {
            output.Count(shown.Controller);
            Write(output, shown.Pages);
            // The same shift by one as for the group: -1, meaning no second controller, is written
            // as 0.
            output.Count(shown.SecondController + 1);
            Write(output, shown.SecondPages);
            output.Byte((byte)(shown.Both ? 1 : 0));
        }

        output.Count(element.Bindings.Count);
        foreach (var binding in element.Bindings)
            Write(output, binding);

        output.Count(element.Cells.Count);
        foreach (var cell in element.Cells)
            Write(output, cell);
    }

    private static LayoutElement ReadElement(LayoutInput input)
    {
        var element = new LayoutElement { Kind = (LayoutKind)input.Byte(), Name = input.Text(), Item = input.Text() };
        if (element.Item.Length == 0)
            element.Item = null;
        element.Horizontal = ReadAxis(input);
        element.Vertical = ReadAxis(input);
        element.Group = input.Count() - 1;
        element.Settings = ReadSettings(input);
        // For a 0 nothing more is read and Shown stays null, as LayoutElement sets it.
        if (input.Byte() != 0)
        {
            element.Shown = new LayoutCondition
            {
                Controller = input.Count(), Pages = ReadNumbers(input), SecondController = input.Count() - 1,
                SecondPages = ReadNumbers(input), Both = input.Byte() != 0,
            };
        }

        element.Bindings = ReadList(input, ReadBinding);
        element.Cells = ReadList(input, ReadElement);
        return element;
    }

    /// <summary>
    /// Values and Places run in parallel, one entry for each page, and share one count. Places must
    /// be at least as long as Values, or the loop runs past its end.
    /// </summary>
    private static void Write(LayoutOutput output, LayoutBinding binding)
    {
        output.Count(binding.Controller);
        output.Byte((byte)binding.Property);
        output.Float(binding.TweenSeconds);
        output.Float(binding.TweenDelay);
        output.Byte((byte)binding.Ease);
        output.Count(binding.Values.Length);
        for (var i = 0; i < binding.Values.Length; i++)
        {
            // The entry is nullable, so this picks the overload that writes a leading byte for
            // null or not. ReadBinding has to answer with ReadOptional and not with ReadValue.
            Write(output, binding.Values[i]);
            output.Byte((byte)(binding.Places[i] == null ? 0 : 1));
            if (binding.Places[i] is { } place)
            {
                Write(output, place.Horizontal);
                Write(output, place.Vertical);
            }
        }
    }

    private static LayoutBinding ReadBinding(LayoutInput input)
    {
        var binding = new LayoutBinding
        {
            Controller = input.Count(), Property = (LayoutProperty)input.Byte(), TweenSeconds = input.Float(), TweenDelay = input.Float(),
            Ease = (LayoutEase)input.Byte(),
        };
        // Both arrays get the same length, so a page index fits either. Entries without a value or
        // place stay null.
        var count = input.Count();
        binding.Values = new LayoutValue?[count];
        binding.Places = new LayoutPlace?[count];
        for (var i = 0; i < count; i++)
        {
            binding.Values[i] = ReadOptional(input);
            if (input.Byte() != 0)
                binding.Places[i] = new LayoutPlace { Horizontal = ReadAxis(input), Vertical = ReadAxis(input) };
        }

        return binding;
    }

    private static void Write(LayoutOutput output, LayoutTransition transition)
    {
        output.Text(transition.Name);
        output.Byte((byte)(transition.AutoPlay ? 1 : 0));
        // Written with a fixed four bytes instead of Count, so a negative number costs no more
        // than a positive one.
        output.Int(transition.Times);
        output.Float(transition.Delay);
        output.Count(transition.Steps.Count);
        foreach (var step in transition.Steps)
        {
            output.Byte((byte)step.Kind);
            // Shifted by one like the group of an element: a target of -1 is stored as 0.
            output.Count(step.Target + 1);
            output.Byte((byte)step.Property);
            output.Float(step.At);
            output.Float(step.Seconds);
            output.Byte((byte)step.Ease);
            // From may be missing and has a leading byte, while To is read without one. Making
            // either of them nullable or not changes the overload chosen here, and the reader must
            // follow.
            Write(output, step.From);
            Write(output, step.To);
            // Missing labels are written as empty texts and turned into null again by NullIfEmpty.
            output.Text(step.Label ?? "");
            output.Text(step.EndLabel ?? "");
            output.Text(step.Name);
        }
    }

    private static LayoutTransition ReadTransition(LayoutInput input) => new()
    {
        Name = input.Text(), AutoPlay = input.Byte() != 0, Times = input.Int(), Delay = input.Float(),
        Steps = ReadList(input, static source => new LayoutStep
        {
            Kind = (LayoutStepKind)source.Byte(), Target = source.Count() - 1, Property = (LayoutProperty)source.Byte(),
            At = source.Float(), Seconds = source.Float(), Ease = (LayoutEase)source.Byte(),
            From = ReadOptional(source), To = ReadValue(source),
            Label = NullIfEmpty(source.Text()), EndLabel = NullIfEmpty(source.Text()), Name = source.Text(),
        }),
    };

    private static string? NullIfEmpty(string text) => text.Length == 0 ? null : text;

    private static void Write(LayoutOutput output, LayoutAxis axis)
    {
        // One bit for each rule that is set, so that only those take up space. An axis with Start
        // and Size gives 1 + 8 = 9 and is followed by exactly two rules, in the order start,
        // middle, end, size.
        output.Byte(
            (byte)((axis.Start.IsSet ? 1 : 0) | (axis.Middle.IsSet ? 2 : 0) | (axis.End.IsSet ? 4 : 0) | (axis.Size.IsSet ? 8 : 0)));
        Write(output, axis.Start);
        Write(output, axis.Middle);
        Write(output, axis.End);
        Write(output, axis.Size);
    }

    private static LayoutAxis ReadAxis(LayoutInput input)
    {
        var parts = input.Byte();
        return new LayoutAxis
        {
            Start = (parts & 1) != 0 ? ReadRule(input) : default,
            Middle = (parts & 2) != 0 ? ReadRule(input) : default,
            End = (parts & 4) != 0 ? ReadRule(input) : default,
            Size = (parts & 8) != 0 ? ReadRule(input) : default,
        };
    }

    private static void Write(LayoutOutput output, LayoutRule rule)
    {
        // Writes nothing at all for an unset rule; the bits written for the axis already tell the
        // reader to skip it.
        if (!rule.IsSet)
            return;

        // Moved up by two so that values of Of from -2 upwards are never negative in Count. A rule
        // that follows element 3 is written as 5.
        output.Count(rule.Of + 2);
        output.Float(rule.Share);
        output.Float(rule.Offset);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, which matches the order in which the rule was
    /// written.
    /// </summary>
    private static LayoutRule ReadRule(LayoutInput input) => new((short)(input.Count() - 2), input.Float(), input.Float());

    private static void Write(LayoutOutput output, List<LayoutSetting> settings)
    {
        output.Count(settings.Count);
        foreach (var setting in settings)
        {
            output.Byte((byte)setting.Property);
            Write(output, setting.Value);
        }
    }

    private static List<LayoutSetting> ReadSettings(LayoutInput input) =>
        ReadList(input, static source => new LayoutSetting((LayoutProperty)source.Byte(), ReadValue(source)));

    private static void Write(LayoutOutput output, LayoutValue? value)
    {
        output.Byte((byte)(value == null ? 0 : 1));
        if (value != null)
            Write(output, value.Value);
    }

    private static LayoutValue? ReadOptional(LayoutInput input) => input.Byte() != 0 ? ReadValue(input) : null;

    /// <summary>
    /// A text is marked by 255 and its numbers are dropped. Otherwise the first byte is how many
    /// numbers follow, with zeros at the end left out: (5, 0, 0, 0) stores one number, (0, 0, 3, 0)
    /// stores three, and four zeros need only the byte 0.
    /// </summary>
    private static void Write(LayoutOutput output, LayoutValue value)
    {
        if (value.Text != null)
        {
            output.Byte(255);
            output.Text(value.Text);
            return;
        }

        // Looks from the last number to the first, because a zero in front of a number that is not
        // zero must still be written to keep its place.
        var count = value.W != 0 ? 4 : value.Z != 0 ? 3 : value.Y != 0 ? 2 : value.X != 0 ? 1 : 0;
        output.Byte((byte)count);
        if (count > 0)
            output.Float(value.X);
        if (count > 1)
            output.Float(value.Y);
        if (count > 2)
            output.Float(value.Z);
        if (count > 3)
            output.Float(value.W);
    }

    private static LayoutValue ReadValue(LayoutInput input)
    {
        var count = input.Byte();
        if (count == 255)
            return new LayoutValue(input.Text());

        // Numbers that were left out come back as 0, which is why only zeros may be dropped in
        // Write.
        return new LayoutValue(
            count > 0 ? input.Float() : 0, count > 1 ? input.Float() : 0, count > 2 ? input.Float() : 0, count > 3 ? input.Float() : 0);
    }

    private static void Write(LayoutOutput output, int[] numbers)
    {
        output.Count(numbers.Length);
        foreach (var number in numbers)
            output.Count(number);
    }

    private static int[] ReadNumbers(LayoutInput input)
    {
        var numbers = new int[input.Count()];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = input.Count();
        return numbers;
    }

    private static void Write(LayoutOutput output, string[] texts)
    {
        output.Count(texts.Length);
        foreach (var text in texts)
            output.Text(text);
    }

    private static string[] ReadTexts(LayoutInput input)
    {
        var texts = new string[input.Count()];
        for (var i = 0; i < texts.Length; i++)
            texts[i] = input.Text();
        return texts;
    }

    /// <summary>
    /// Reads a count and then that many items. The given function must use up exactly the bytes of
    /// one item, or all that follows is read from the wrong position.
    /// </summary>
    private static List<T> ReadList<T>(LayoutInput input, Func<LayoutInput, T> read)
    {
        var count = input.Count();
        var list = new List<T>(count);
        for (var i = 0; i < count; i++)
            list.Add(read(input));
        return list;
    }
}
