using System.Numerics;

namespace Engine.Collision;

/// <summary>
/// Compares the touching pairs with those of the previous step and reports which contacts began, go on or ended. Comparing,
/// rather than listening to the solver, lets a contact survive a change of shape, and lets listeners change anything.
/// </summary>
internal static class Contacts
{
    private static Pairs now = new();
    private static Pairs before = new();

    public static void BeginStep() => (now, before) = (before, now);

    /// <summary>Notes two touching colliders of which at least one is a trigger.</summary>
    public static void Note(Collider a, Collider b) => now.Add(a, b).IsTrigger = true;

    /// <summary>Notes two solid colliders that the solver keeps apart.</summary>
    public static void Note(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        ref var pair = ref now.Add((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        contact.GetWorldManifold(out _, out var points);
        pair.PointCount = contact.Manifold.PointCount;
        pair.First = new Vector2(points[0].X, points[0].Y);
        pair.Second = new Vector2(points[1].X, points[1].Y);
    }

    /// <summary>Compares the noted pairs with those of the previous step and calls the listeners.</summary>
    public static void Tell()
    {
        now.Sort();
        for (int i = 0, j = 0; i < before.Count || j < now.Count;)
        {
            if (j == now.Count || i < before.Count && before.KeyOf(i) < now.KeyOf(j))
            {
                End(before[i++]);
                continue;
            }

            ref var pair = ref now[j];
            if (i < before.Count && before.KeyOf(i) == now.KeyOf(j))
            {
                ref var known = ref before[i++];
                if (known.IsSameAs(pair))
                    (pair.OlderTold, pair.YoungerTold) = (known.OlderTold, known.YoungerTold);
                else
                    End(known); // one was switched off and on again in between
            }

            pair.OlderTold = GoOn(pair, pair.Older, pair.Younger, pair.OlderTold);
            pair.YoungerTold = GoOn(pair, pair.Younger, pair.Older, pair.YoungerTold);
            j++;
        }

        before.Clear();
    }

    public static void Forget()
    {
        now.Clear();
        before.Clear();
    }

    /// <summary>Reports the contact's begin or continuation to one side. Returns whether that side knows of the contact.</summary>
    private static bool GoOn(in Pair pair, Collider own, Collider other, bool told)
    {
        if (!own.IsWorking || !other.IsWorking)
            return told; // an earlier listener destroyed it or switched it off

        var contact = new Contact(own, other, pair.IsTrigger, pair.PointCount, pair.First, pair.Second);
        var listeners = own.Owner.ContactListeners;
        for (var i = 0; i < listeners.Count; i++)
        {
            var component = listeners[i];
            if (!component.IsWorking)
                continue;

            try
            {
                if (told)
                    (component as IContactStayListener)?.OnContactStay(contact);
                else
                    (component as IContactListener)?.OnContactBegin(contact);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"{component.GetType().Name} of '{own.Owner.Name}' touching '{other.Owner.Name}'");
            }
        }

        return true;
    }

    private static void End(in Pair pair)
    {
        if (pair.OlderTold)
            End(pair, pair.Older, pair.Younger);
        if (pair.YoungerTold)
            End(pair, pair.Younger, pair.Older);
    }

    private static void End(in Pair pair, Collider own, Collider other)
    {
        if (own.Destroyed)
            return;

        var contact = new Contact(own, other.Destroyed ? null : other, pair.IsTrigger, 0, default, default);
        var listeners = own.Owner.ContactListeners;
        for (var i = 0; i < listeners.Count; i++)
        {
            var component = listeners[i];
            if (!component.IsWorking || component is not IContactListener listener)
                continue;

            try
            {
                listener.OnContactEnd(contact);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"{component.GetType().Name} of '{own.Owner.Name}' parting");
            }
        }
    }
}
