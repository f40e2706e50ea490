/*
 * Turns the names that elements write for controllers, pages and other elements into the indexes
 * that settings, conditions and bindings store. ReadReferences handles one element: first its own
 * attributes, then its "on" children, and at the end whatever stayed unread. Page texts go through
 * TryPages, which looks them up in item.Controllers, and ReadPageValues hands the values of each
 * page to Bind, which keeps one slot per page. So item.Controllers has to be filled before this
 * runs, and elementsByName before ReadMask. A name that is not found goes to Problem, and reading
 * goes on with the rest.
 */
namespace Engine.UI.Layouts;

/// <summary>Everything that refers to controllers and brothers by name: pages, conditions, bindings.</summary>
internal sealed partial class LayoutItemReader
{
    private void ReadReferences(LayoutNode node, LayoutElement element, int index)
    {
        // The body of a window's outer item gets its place from Finish, which nothing here may
        // overwrite. In other items bodyElement is null and matches no element.
        if (element == bodyElement)
            return;

        ReadPlace(node, index, ref element.Horizontal, ref element.Vertical);
        CheckPlaceInGroup(node, element);
        ReadSettings(node, element.Kind, LayoutUse.Element, element.Settings);
        ReadShown(node, element);
        ReadLinkedPage(node, element, "selects", LayoutProperty.Selects);
        ReadLinkedPage(node, element, "deselects", LayoutProperty.Deselects);
        if (element.Kind == LayoutKind.List)
            ReadScrollPages(node, element.Settings);

        foreach (var child in node.Children)
        {
            if (child.Tag == "on")
                ReadPageValues(child, element, index);
        }

        // Has to come last: an attribute is reported when none of the readers above has marked it
        // as read.
        ReportUnread(node);
    }

    private void ReadShown(LayoutNode node, LayoutElement element)
    {
        if (node.Take("shown") is not { } attribute)
            return;

        // One separator at most is honoured, and " and " goes before " or ". With "tab:weapon or
        // quality:red" the cut is 10 and the second half starts at 10 + 4 = 14; " and " is one
        // character longer, hence 5. Further separators stay inside a half, where TryPages takes
        // them for part of a page name.
        var both = attribute.Value.IndexOf(" and ", StringComparison.Ordinal);
        var either = attribute.Value.IndexOf(" or ", StringComparison.Ordinal);
        var cut = both > 0 ? both : either;
        var condition = new LayoutCondition { Both = both > 0 };
        var first = cut > 0 ? attribute.Value.Substring(0, cut) : attribute.Value;
        if (!TryPages(node, attribute, first, out condition.Controller, out condition.Pages))
            return;

        if (cut > 0)
        {
            var second = attribute.Value.Substring(cut + (both > 0 ? 5 : 4));
            if (!TryPages(node, attribute, second, out condition.SecondController, out condition.SecondPages))
                return;
        }

        // Set only when both halves were understood, so a condition with a mistake in it leaves
        // the element without any half-read one.
        element.Shown = condition;
    }

    /// <summary>A button that stands for a page: "tab:weapon".</summary>
    private void ReadLinkedPage(LayoutNode node, LayoutElement element, string name, LayoutProperty property)
    {
        // The kind is tested before the attribute is taken. On an element that is no component the
        // attribute stays unread, and ReportUnread names it as unknown.
        if (!IsComponent(element.Kind) || node.Take(name) is not { } attribute)
            return;

        if (!TryPages(node, attribute, attribute.Value, out var controller, out var pages))
            return;

        // The count is taken after TryPages has worked out the list, so "tab:!weapon" is accepted
        // if the controller has just two pages, while "tab" alone passes only for a controller
        // with a single page.
        if (pages.Length != 1)
            Problem(node, attribute, $"'{name}' takes one page");
        else
            element.Settings.Add(new LayoutSetting(property, new LayoutValue(controller, pages[0])));
    }

    private void ReadMask(LayoutNode node)
    {
        if (node.Take("mask") is not { } attribute)
            return;

        // A leading "!" inverts the mask and is not part of the name. The name is looked up in
        // elementsByName, so the children must be registered before this is called.
        var inverted = attribute.Value.StartsWith("!", StringComparison.Ordinal);
        if (!elementsByName.TryGetValue(inverted ? attribute.Value.Substring(1) : attribute.Value, out var mask))
        {
            Problem(node, attribute, $"there is no child '{attribute.Value}' to be the mask");
            return;
        }

        item.Settings.Add(new LayoutSetting(LayoutProperty.Mask, new LayoutValue(mask)));
        item.Settings.Add(new LayoutSetting(LayoutProperty.MaskInverted, new LayoutValue(inverted ? 1 : 0)));
    }

    /// <summary>
    /// For an item that scrolls itself; the overload below also serves list elements, which keep
    /// their settings apart from the item's.
    /// </summary>
    private void ReadScrollPages(LayoutNode node) => ReadScrollPages(node, item.Settings);

    private void ReadScrollPages(LayoutNode node, List<LayoutSetting> settings)
    {
        if (node.Take("paged") is not { } attribute)
            return;

        if (attribute.Value == "false")
            return;

        // Any value but "false" turns paging on, and this is added before the name is looked up:
        // with an unknown controller the problem is reported and paging stays. "true" and "false"
        // are tested first, so they are never taken for controller names.
        settings.Add(new LayoutSetting(LayoutProperty.ScrollPaged, new LayoutValue(1)));
        if (attribute.Value == "true")
            return;

        var controller = item.Controllers.FindIndex(each => each.Name == attribute.Value);
        if (controller < 0)
            Problem(node, attribute, $"there is no controller '{attribute.Value}'");
        else
            settings.Add(new LayoutSetting(LayoutProperty.ScrollPages, new LayoutValue(controller)));
    }

    private void ReadPageValues(LayoutNode node, LayoutElement element, int index)
    {
        // Styles are merged first, so that the page, the tween and the values may all come from a
        // style.
        node = WithStyles(node);
        var page = node.Find("page");
        if (page == null)
        {
            Problem(node, "<on> needs page=\"controller:page\"");
            return;
        }

        // Find does not mark the attribute the way Take does, so it is marked by hand; otherwise
        // ReportUnread would complain about it.
        page.IsRead = true;
        if (!TryPages(node, page, page.Value, out var controllerIndex, out var pages))
            return;

        var controller = item.Controllers[controllerIndex];
        // Tween and delay are taken from the shared node before the loop, as they hold for all the
        // pages listed.
        ReadTween(node, out var seconds, out var ease);
        var delay = Number(node, "delay", 0);
        foreach (var number in pages)
        {
            // Each page gets its own copy with the placeholders filled in: for "quality:red,gold"
            // a value "frame-{page}" becomes "frame-red" and then "frame-gold". {index} is the
            // page's number in the controller, from 0, not its position in the list.
            var filled = node.Replace("{page}", controller.Pages[number]).Replace("{index}", number.ToString());
            foreach (var attribute in node.Attributes)
            {
                // Carries over the marks for page, tween and delay, so that the check of the copy
                // does not report them.
                if (attribute.IsRead)
                    filled.Find(attribute.Name)!.IsRead = true;
            }

            var settings = new List<LayoutSetting>();
            ReadSettings(filled, element.Kind, LayoutUse.Page, settings);
            foreach (var setting in settings)
                Bind(node, element, controllerIndex, setting.Property, seconds, delay, ease).Values[number] = setting.Value;

            // Position and size are bound separately, so an "on" that gives only a size leaves the
            // position alone. If it gives both, both bindings hold the same place.
            var place = new LayoutPlace();
            ReadPlace(filled, index, ref place.Horizontal, ref place.Vertical);
            if (place.Horizontal.HasPlace || place.Vertical.HasPlace)
                Bind(node, element, controllerIndex, LayoutProperty.Position, seconds, delay, ease).Places[number] = place;
            if (place.Horizontal.HasSize || place.Vertical.HasSize)
                Bind(node, element, controllerIndex, LayoutProperty.Size, seconds, delay, ease).Places[number] = place;

            ReportUnread(filled);
        }
    }

    private LayoutBinding Bind(
        LayoutNode node, LayoutElement element, int controller, LayoutProperty property, float seconds, float delay, LayoutEase ease)
    {
        // An element has one binding per property, shared by all its "on" children and filled slot
        // by slot. Slots that no child sets stay null.
        var binding = element.Bindings.Find(other => other.Property == property);
        if (binding == null)
        {
            var count = item.Controllers[controller].Pages.Length;
            binding = new LayoutBinding
            {
                Controller = controller, Property = property, Values = new LayoutValue?[count], Places = new LayoutPlace?[count],
            };
            element.Bindings.Add(binding);
        }
        else if (binding.Controller != controller)
        {
            Problem(node, $"'{property}' of this element follows the controller '{item.Controllers[binding.Controller].Name}' already");
            // A property can follow only one controller. The caller still writes to the result by
            // page number, so it gets a binding with arrays of the right length that is not added
            // to the element, and the write is lost.
            return new LayoutBinding
            {
                Values = new LayoutValue?[item.Controllers[controller].Pages.Length],
                Places = new LayoutPlace?[item.Controllers[controller].Pages.Length],
            };
        }

        // A child without a tween leaves the timing of an earlier one in place; among those with a
        // tween the last one wins.
        if (seconds > 0)
        {
            binding.TweenSeconds = seconds;
            binding.TweenDelay = delay;
            binding.Ease = ease;
        }

        return binding;
    }

    private void ReadTween(LayoutNode node, out float seconds, out LayoutEase ease)
    {
        // Without the attribute the result is 0 seconds, which Bind treats as no tween.
        seconds = 0;
        ease = LayoutEase.OutQuad;
        if (node.Take("tween") is not { } attribute)
            return;

        var words = LayoutText.Words(attribute.Value);
        var easeNumber = (int)ease;
        if (words.Length is not (1 or 2) || !LayoutText.TryNumber(words[0], out seconds)
            || (words.Length == 2 && !LayoutText.TryChoice(typeof(LayoutEase), words[1], out easeNumber)))
            Problem(node, attribute, "'tween' takes seconds and an ease, such as \"0.2 out-quad\"");
        ease = (LayoutEase)easeNumber;
    }

    /// <summary>"quality:red,gold", "quality:!white", or "quality" for all its pages.</summary>
    private bool TryPages(LayoutNode node, LayoutAttribute attribute, string text, out int controller, out int[] pages)
    {
        // Both outputs are set before any return: on failure pages is empty, and controller is -1
        // if the name is unknown.
        pages = Array.Empty<int>();
        text = text.Trim();
        var colon = text.IndexOf(':');
        var name = colon < 0 ? text : text.Substring(0, colon).Trim();
        controller = item.Controllers.FindIndex(each => each.Name == name);
        if (controller < 0)
        {
            Problem(node, attribute, $"there is no controller '{name}'");
            return false;
        }

        var found = new List<int>();
        var all = item.Controllers[controller];
        // A name without a colon is read as "exclude nothing", which the inversion below turns
        // into all pages.
        var list = colon < 0 ? "!" : text.Substring(colon + 1).Trim();
        var inverted = list.StartsWith("!", StringComparison.Ordinal);
        if (inverted)
            list = list.Substring(1);
        if (colon >= 0)
        {
            foreach (var page in list.Split(','))
            {
                var number = PageOf(all, page.Trim(), attribute, node);
                if (number < 0)
                    return false;

                found.Add(number);
            }
        }

        // With the pages white, red and gold, "quality:!white" finds 0 and leaves 1 and 2, in the
        // controller's order. A list without "!" keeps the order of the text, and its duplicates.
        if (inverted)
        {
            var rest = new List<int>();
            for (var i = 0; i < all.Pages.Length; i++)
            {
                if (!found.Contains(i))
                    rest.Add(i);
            }

            found = rest;
        }

        pages = found.ToArray();
        return true;
    }

    private int PageOf(LayoutController controller, string page, LayoutAttribute attribute, LayoutNode node)
    {
        // The comparison is exact, case included. Callers take a negative result to mean that the
        // problem is already reported.
        var number = Array.IndexOf(controller.Pages, page);
        if (number < 0)
            Problem(node, attribute, $"the controller '{controller.Name}' has no page '{page}', only {string.Join(", ", controller.Pages)}");
        return number;
    }
}
