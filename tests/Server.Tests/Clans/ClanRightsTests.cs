/*
 * Tries each deed of a table as six kinds of caller and compares those who succeed with those who
 * are allowed to. The deeds are calls to a test server, made on a prepared clan, the nested Hall,
 * which is used again until a deed changes it. A further member, as whom the table tries nothing,
 * reads the clan's state before and after, so a refused call that still changes something he can
 * see fails the test.
 */
using Messages;
using static Game.Social.UserClanRole;

namespace Server.Tests;

/// <summary>The rights in a clan. A call without the right changes nothing.</summary>
public sealed class ClanRightsTests : GameTest
{
    private const string Members = "leader elder disciple";

    /// <summary>The rival leads another clan; the applicant and the expelled are in none.</summary>
    private static readonly string[] Everybody = ["leader", "elder", "disciple", "applicant", "expelled", "rival"];

    /// <summary>
    /// Allowed must keep the order of Everybody, because the test compares joined text. Try makes
    /// the call and tells whether it worked. In "expel through his own clan" the id sent is that of
    /// the caller's clan, so the rival names a clan he does lead together with a member of another.
    /// </summary>
    private static readonly (string Deed, string Allowed, Func<Hall, ClanCaller, bool> Try)[] Rights =
    [
        ("accept", "leader elder", (hall, he) => he.Reply(hall.Id, hall["applicant"].Id) == 0),
        ("turn down", "leader elder", (hall, he) => he.Reply(hall.Id, hall["applicant"].Id, accepts: false) == 0),
        ("take in who did not apply", "", (hall, he) => he.Reply(hall.Id, hall["expelled"].Id) == 0),
        ("see applications", "leader elder", (_, he) => he.Get().ApplyJoins.Count > 0),
        ("see suits", Members, (hall, he) => he.Search(ClanSearchType.Id, hall.Id).Append(he.Get())
            .Any(clan => clan.Id == hall.Id && clan.Mems[0].Infos.ContainsKey("suit"))),
        ("expel a disciple", "leader elder", (hall, he) => he.Remove(hall.Id, hall["other disciple"].Id) == 0),
        ("expel through his own clan", "leader elder", (hall, he) => he.Remove(he.Get().Id, hall["other disciple"].Id) == 0),
        ("expel an elder", "leader", (hall, he) => he.Remove(hall.Id, hall["other elder"].Id) == 0),
        ("remove the leader", "leader", (hall, he) => he.Remove(hall.Id, hall["leader"].Id) == 0),
        ("leave", Members, (hall, he) => he.Remove(hall.Id, he.Id) == 0),
        ("promote", "leader", (hall, he) => he.Appoint(hall["other disciple"].Id, GM) == 0),
        ("demote", "leader", (hall, he) => he.Appoint(hall["other elder"].Id, Normal) == 0),
        ("hand over", "leader", (hall, he) => he.Appoint(hall["other disciple"].Id, Admin) == 0),
        ("change his own role", "", (_, he) => he.Appoint(he.Id, GM) == 0 || he.Appoint(he.Id, Admin) == 0),
        ("add experience", Members, (hall, he) => he.Count(hall.Id, "exp", 5).Exp > 0),
        ("add to a task", Members, (hall, he) => he.Count(hall.Id, "memTask1", 5).MemTasks.Values.Any(task => task.Count > 0)),
        ("give a chip", Members, (hall, he) => he.Give(hall.Request) == 0),
        ("report without the lock", "", (_, he) => he.Stop(0.5) == 0),
        ("fight its boss", Members, (hall, he) => he.Start() is { CanStart: true } start && start.Data.Id == hall.Id),
    ];

    [Fact]
    public void Each_deed_is_open_to_exactly_those_who_have_the_right()
    {
        var armour = GameTables.Load().Donatable.Min();
        var halls = 0;
        Hall? hall = null;
        foreach (var (deed, allowed, attempt) in Rights)
        {
            var able = new List<string>();
            foreach (var who in Everybody)
            {
                // The number keeps the names apart, because a name that is taken is refused.
                hall ??= new Hall(World, $"hall {++halls}", armour);
                var before = hall.State();
                if (attempt(hall, hall[who]))
                    able.Add(who);
                // A deed that only reads succeeds without a change, so the hall can serve the next
                // caller as well.
                if (before.Equals(hall.State()))
                    continue;

                Assert.True(able.Contains(who), $"the {who} was refused to {deed}, and yet the clan has changed");
                // The next caller needs a fresh hall; after "accept", for example, the applicant
                // would no longer be waiting.
                hall = null;
            }

            // The deed stands in both texts so that a failure names it.
            Assert.Equal($"{deed}: {allowed}", $"{deed}: {string.Join(' ', able)}");
        }
    }

    private sealed class Hall
    {
        private readonly Dictionary<string, ClanCaller> people;

        public Hall(TestServer server, string name, int armour)
        {
            // The two others are there to be expelled, promoted or demoted, and are not in
            // Everybody.
            people = Everybody.Concat(["other elder", "other disciple"]).ToDictionary(who => who, _ => new ClanCaller(server));
            var leader = this["leader"];
            Id = leader.Found(
                name, this["elder"], this["other elder"], this["disciple"], this["other disciple"], this["expelled"]);
            leader.Appoint(this["elder"].Id, GM);
            leader.Appoint(this["other elder"].Id, GM);
            // He joins with the rest and is then removed, unlike the applicant, who was never a
            // member.
            leader.Remove(Id, this["expelled"].Id);
            this["applicant"].Apply(Id);
            this["rival"].Found($"rival {name}");
            // The asker is outside the table, since a member can't give to his own request.
            Request = this["other disciple"].Ask(armour).Data;
            // News is handed out once, so it is fetched after the last change; otherwise the first
            // comparison would differ by it.
            this["other elder"].Get(); // his news
        }

        public int Id { get; }

        public ClanDonateModel Request { get; }

        public ClanCaller this[string who] => people[who];

        /// <summary>
        /// An elder also sees the applications, so a change to them counts.
        /// </summary>
        public ClanModel State() => this["other elder"].Get();
    }
}
