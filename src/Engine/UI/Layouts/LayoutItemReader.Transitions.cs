/*
 * Builds the timelines of an item as flat lists of steps, each with its own start time.
 * ReadTransition reads one step or more per child through ReadStep, while ReadSwing reads its own
 * node as a single step and adds the way back. ReadStep finds the target and turns to ReadChanges
 * for tween, set and swing, which make one step for each changed property. Targets are indexes
 * into item.Elements, so the elements must be known before the transitions are read.
 */
namespace Engine.UI.Layouts;

/// <summary>Timelines: what moves, when, and what code may hook to it.</summary>
internal sealed partial class LayoutItemReader
{
    private void ReadTransition(LayoutNode node)
    {
        var play = Optional(node, "play");
        var transition = new LayoutTransition
        {
            Name = Required(node, "name"),
            AutoPlay = play == "auto",
            Times = (int)Number(node, "times", 1),
            Delay = Number(node, "delay", 0),
            Line = node.Line,
        };
        // Optional gives null for a missing attribute, which is allowed, so Find is reached only
        // when there is one to point at.
        if (play is not (null or "auto"))
            Problem(node, node.Find("play")!, "'play' takes auto");

        foreach (var child in node.Children)
            ReadStep(child, transition);

        ReportUnread(node);
        item.Transitions.Add(transition);
    }

    /// <summary>A transition that goes there and back for as long as the item is on the screen.</summary>
    private void ReadSwing(LayoutNode node)
    {
        var swing = new LayoutTransition { Name = Required(node, "name"), AutoPlay = true, Times = -1, Line = node.Line };
        // The name has to be taken before this call, because ReadStep ends by reporting unread
        // attributes.
        ReadStep(node, swing);
        // Goes over a snapshot, since the loop adds to the same list and a List must not change
        // while it is enumerated.
        foreach (var there in swing.Steps.ToArray())
        {
            if (there.From is not { } from)
            {
                Problem(node, "a <swing> goes between two values, such as rotation=\"-5 > 5\"");
                return;
            }

            // The way back starts when the way there ends, with the values exchanged: rotation="-5
            // > 5" over 1 second gives -5 to 5 at 0 and 5 to -5 at 1. Labels stay with the first
            // half.
            swing.Steps.Add(new LayoutStep
            {
                Kind = there.Kind, At = there.Seconds, Target = there.Target, Property = there.Property, Seconds = there.Seconds, Ease = there.Ease,
                From = there.To, To = from,
            });
        }

        item.Transitions.Add(swing);
    }

    private void ReadStep(LayoutNode node, LayoutTransition transition)
    {
        var at = Number(node, "at", 0);
        // Without "of" the step acts on the item itself.
        var target = LayoutStep.Self;
        if (node.Take("of") is { } of)
        {
            if (!elementsByName.TryGetValue(of.Value, out target))
            {
                // The step is left out altogether, as its attributes can't be judged without
                // knowing the kind of the target.
                Problem(node, of, $"there is no element '{of.Value}'");
                return;
            }
        }

        // To is used for whatever number the step needs: the volume of a sound, the strength of a
        // shake, the times of a play.
        switch (node.Tag)
        {
            case "tween" or "set" or "swing":
                ReadChanges(node, transition, target, at);
                break;
            case "hook":
                transition.Steps.Add(new LayoutStep { Kind = LayoutStepKind.Hook, At = at, Label = Required(node, "name") });
                break;
            case "sound":
                transition.Steps.Add(new LayoutStep
                {
                    Kind = LayoutStepKind.Sound, At = at, Name = Required(node, "name"), To = new LayoutValue(Number(node, "volume", 1)),
                    Label = Optional(node, "label"),
                });
                break;
            case "shake":
                transition.Steps.Add(new LayoutStep
                {
                    Kind = LayoutStepKind.Shake, At = at, Target = target, Seconds = Number(node, "for", 0.3f),
                    To = new LayoutValue(Number(node, "strength", 8)), Label = Optional(node, "label"),
                });
                break;
            case "play":
                transition.Steps.Add(new LayoutStep
                {
                    Kind = LayoutStepKind.Play, At = at, Target = target, Name = Required(node, "name"),
                    To = new LayoutValue(Number(node, "times", 1)), Label = Optional(node, "label"),
                });
                break;
            default:
                Problem(node, $"a transition has no <{node.Tag}>, only tween, set, hook, sound, shake and play");
                // Returns before the check for unread attributes, so a wrong tag gives one problem
                // and not one more for each attribute.
                return;
        }

        ReportUnread(node);
    }

    private void ReadChanges(LayoutNode node, LayoutTransition transition, int target, float at)
    {
        var isTween = node.Tag is "tween" or "swing";
        // The schema depends on the kind, so the same attribute may be allowed on one target and
        // refused on another.
        var kind = target == LayoutStep.Self ? item.Kind : item.Elements[target].Kind;
        var use = isTween ? LayoutUse.Tween : LayoutUse.Set;
        // These attributes are taken before the loop, which passes over what is already read. A
        // set does not take "for", "ease" or "end-label" here.
        var seconds = isTween ? Number(node, "for", 0) : 0;
        var ease = isTween ? ReadEase(node, node.Tag == "swing" ? LayoutEase.InOutSine : LayoutEase.OutQuad) : LayoutEase.OutQuad;
        var label = Optional(node, "label");
        var endLabel = isTween ? Optional(node, "end-label") : null;
        var found = false;
        foreach (var attribute in node.Attributes)
        {
            var rule = attribute.IsRead ? null : LayoutSchema.Find(attribute.Name, kind, use);
            if (rule == null)
                continue;

            attribute.IsRead = true;
            // In "-5 > 5" the arrow is at 3, so the start is "-5" and the end "5". Without an
            // arrow the index is -1 and Substring(0) gives the whole text as the end. For a set
            // the arrow is not looked for, so ">" remains part of the value.
            var arrow = isTween ? attribute.Value.IndexOf('>') : -1;
            var from = arrow > 0 ? attribute.Value.Substring(0, arrow).Trim() : "";
            var start = default(LayoutValue);
            if (!TryValue(rule, attribute.Value.Substring(arrow + 1).Trim(), out var end, out var expected)
                || (from.Length > 0 && !TryValue(rule, from, out start, out expected)))
            {
                Problem(node, attribute, $"'{attribute.Name}' takes {expected}" + (isTween ? ", or two values with > between them" : ""));
                continue;
            }

            transition.Steps.Add(new LayoutStep
            {
                Kind = isTween ? LayoutStepKind.Tween : LayoutStepKind.Set,
                At = at,
                Target = target,
                Property = rule.Property,
                Seconds = seconds,
                Ease = ease,
                From = from.Length > 0 ? start : null,
                To = end,
                Label = label,
                EndLabel = endLabel,
            });

            // The keyframe is one, however many values it has; its name goes with the first.
            label = endLabel = null;
            found = true;
        }

        // A step that changes nothing but has a label is kept as a hook at its time, so the label
        // is not lost.
        if (!found && label != null)
            transition.Steps.Add(new LayoutStep { Kind = LayoutStepKind.Hook, At = at, Label = label });
        else if (!found)
            Problem(node, $"this <{node.Tag}> changes nothing");
    }

    private LayoutEase ReadEase(LayoutNode node, LayoutEase usual)
    {
        if (node.Take("ease") is not { } ease)
            return usual;

        // The missing attribute and the wrong one differ: the first gives the caller's usual ease,
        // the second is reported and gives OutQuad.
        if (LayoutText.TryChoice(typeof(LayoutEase), ease.Value, out var number))
            return (LayoutEase)number;

        Problem(node, ease, $"'{ease.Value}' is no ease; they are called linear, out-quad, in-out-sine ...");
        return LayoutEase.OutQuad;
    }
}
