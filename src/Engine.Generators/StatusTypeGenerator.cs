/*
 * Generates typed views of the phases of state classes, while the numbers themselves stay in
 * statusObject. The pipeline reduces each marked class to two names, collects the pairs and writes
 * a partial class for each into one source file.
 */
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators;

/// <summary>Gives a state that is marked with `[StatusType&lt;T&gt;]` its phases as that type; <c>UnitBaseState</c> keeps their numbers.</summary>
[Generator]
public sealed class StatusTypeGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // Two plain strings compare by value, so Roslyn can skip the output while they stay the
        // same. They are simple names, so both must resolve from within Game.Battle.
        var states = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Game.Battle.StatusTypeAttribute`1", static (node, _) => node is ClassDeclarationSyntax,
            static (found, _) => (State: found.TargetSymbol.Name, Phase: found.Attributes[0].AttributeClass!.TypeArguments[0].Name));
        context.RegisterSourceOutput(states.Collect(), static (output, states) =>
        {
            var source = new StringBuilder(ClassSource.Header).Append("namespace Game.Battle;\n");
            foreach (var (state, phase) in states)
            {
                // Doubled braces are filled in, single ones are output. The baseStatus property
                // casts and keeps no copy; the action wrappers are made on first use and then
                // kept, so statusObject must exist by then.
                source.Append(
                    $$"""

                    partial class {{state}}
                    {
                        public {{phase}} baseStatus { get => ({{phase}})statusObject.status; set => statusObject.status = (int)value; }

                        public PhaseActions<{{phase}}, Action> statusActions => field ??= new(statusObject.statusActions);

                        public PhaseActions<{{phase}}, Action<float>> updateActions => field ??= new(statusObject.updateActions);

                        public PhaseActions<{{phase}}, Action<float>> fixUpdateActions => field ??= new(statusObject.fixUpdateActions);

                        public PhaseLeaveActions<{{phase}}> leaveActions => field ??= new(statusObject.leaveActions);
                    }

                    """);
            }

            output.AddSource("StatusTypes.g.cs", SourceText.From(source.ToString(), Encoding.UTF8));
        });
    }
}
