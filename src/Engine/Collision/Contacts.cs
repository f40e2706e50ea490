using System.Numerics;
using Engine.Scenes;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Engine.Collision;

/// <summary>
/// Compares who touches whom with the step before, and tells both sides what began, goes on and ended. Comparing, rather than
/// listening to the solver, makes a contact outlast new shapes, and lets listeners change whatever they like.
/// </summary>
internal static class Contacts
{
    private static Pair[] now = new Pair[256];
    private static ulong[] keysNow = new ulong[256];
    private static int countNow;
    private static Pair[] before = new Pair[256];
    private static ulong[] keysBefore = new ulong[256];
    private static int countBefore;

    public static void Compare(ContactListHead touching)
    {
        (now, before) = (before, now);
        (keysNow, keysBefore) = (keysBefore, keysNow);
        countBefore = countNow;
        countNow = 0;
        for (var contact = touching.Next; contact != touching; contact = contact.Next)
        {
            if (contact.IsTouching)
                Note(contact);
        }

        // The younger collider's number decides, then the older one's: the same battle always hits in the same order.
        Array.Sort(keysNow, now, 0, countNow);
        JoinParts();
    }

    public static void Tell()
    {
        for (int i = 0, j = 0; i < countBefore || j < countNow;)
        {
            if (j == countNow || i < countBefore && keysBefore[i] < keysNow[j])
            {
                End(ref before[i++]);
                continue;
            }

            ref var pair = ref now[j];
            if (i < countBefore && keysBefore[i] == keysNow[j])
            {
                ref var known = ref before[i++];
                if (known.IsSameAs(pair))
                    (pair.OlderTold, pair.YoungerTold) = (known.OlderTold, known.YoungerTold);
                else
                    End(ref known); // one was switched off and on again in between
            }

            pair.OlderTold = GoOn(pair, pair.Older, pair.Younger, pair.OlderTold);
            pair.YoungerTold = GoOn(pair, pair.Younger, pair.Older, pair.YoungerTold);
            j++;
        }

        Array.Clear(before, 0, countBefore);
        countBefore = 0;
    }

    public static void Forget()
    {
        Array.Clear(now);
        Array.Clear(before);
        countNow = countBefore = 0;
    }

    private static void Note(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        var a = (Collider)contact.FixtureA.Tag;
        var b = (Collider)contact.FixtureB.Tag;
        var (older, younger) = a.Number < b.Number ? (a, b) : (b, a);
        if (countNow == now.Length)
        {
            Array.Resize(ref now, countNow * 2);
            Array.Resize(ref keysNow, countNow * 2);
        }

        keysNow[countNow] = (ulong)younger.Number << 32 | older.Number;
        ref var pair = ref now[countNow++];
        pair = new Pair { Older = older, Younger = younger, OlderEnabling = older.EnabledAs, YoungerEnabling = younger.EnabledAs };
        pair.IsTrigger = older.IsTrigger || younger.IsTrigger;
        if (pair.IsTrigger)
            return;

        contact.GetWorldManifold(out _, out var points);
        pair.PointCount = contact.Manifold.PointCount;
        pair.First = new Vector2(points[0].X, points[0].Y);
        pair.Second = new Vector2(points[1].X, points[1].Y);
    }

    /// <summary>Colliders of several parts touch several times; that is one contact.</summary>
    private static void JoinParts()
    {
        var count = 0;
        for (var i = 0; i < countNow; i++)
        {
            if (count > 0 && keysNow[count - 1] == keysNow[i])
            {
                ref var first = ref now[count - 1];
                if (first.PointCount == 1)
                    (first.PointCount, first.Second) = (2, now[i].First);
                continue;
            }

            keysNow[count] = keysNow[i];
            now[count++] = now[i];
        }

        Array.Clear(now, count, countNow - count);
        countNow = count;
    }

    /// <summary>Tells one side of the begin, or that it goes on. True when that side knows of the contact.</summary>
    private static bool GoOn(in Pair pair, Collider own, Collider other, bool told)
    {
        if (!own.IsWorking || !other.IsWorking)
            return told; // an earlier listener destroyed it or switched it off

        var contact = new Contact(own, other, pair.IsTrigger, pair.PointCount, pair.First, pair.Second);
        var components = own.Owner.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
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

    private static void End(ref Pair pair)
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
        var components = own.Owner.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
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

    private struct Pair
    {
        public Collider Older;
        public Collider Younger;
        public long OlderEnabling;
        public long YoungerEnabling;
        public bool OlderTold;
        public bool YoungerTold;
        public bool IsTrigger;
        public int PointCount;
        public Vector2 First;
        public Vector2 Second;

        public readonly bool IsSameAs(in Pair other) =>
            OlderEnabling == other.OlderEnabling && YoungerEnabling == other.YoungerEnabling;
    }
}
