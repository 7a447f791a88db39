using System.Reflection;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class TemplateTests
{
    private static readonly NullabilityInfoContext s_nullability = new();

    /// <summary>
    /// Every template can be built. In the interface, a field that is not marked optional with a question mark must be set
    /// by the template: the screen would fail on it only when a player gets there. Actors of the world get theirs later.
    /// </summary>
    [Test]
    public void everyTemplateSetsWhatItsComponentsNeed()
    {
        ShippedTables.load();
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);

        var faults = new List<string>();
        foreach (string path in Templates.Paths.Where(static path => !path.StartsWith("Test/", StringComparison.Ordinal)).Order())
        {
            try
            {
                faults.AddRange(Templates.Build(path)!.Tree().SelectMany(static part => part.Transform is RectTransform ? part.Components : []).SelectMany(findUnset).Select(fault => $"{path}: {fault}"));
            }
            catch (Exception error)
            {
                faults.Add($"{path}: {error.Message}");
            }
        }

        Assert.That(faults, Is.Empty, string.Join('\n', faults));
    }

    /// <summary>The back key closes a window. Where no button does so, what the window is for would be lost, and perhaps the only way on.</summary>
    [Test]
    public void aWindowThatNoButtonClosesAnswersTheBackKeyItself()
    {
        ShippedTables.load();
        Templates.Register(typeof(GameUIHelper).Assembly);

        IEnumerable<UIWindow> windows = Templates.Paths.Select(static path => Templates.Build(path)?.GetComponent<UIWindow>()).OfType<UIWindow>();
        Assert.That(windows.Where(isClosedUnasked).Select(static window => window.Owner.Name), Is.Empty);

        static bool isClosedUnasked(UIWindow window)
        {
            string[] buttons = [.. window.Owner.GetComponentsInChildren<Button>(includeInactive: true).Select(static button => button.Clicked?.Method.Name ?? "")];
            return window is not UIHud && window.GetType().Assembly == typeof(GameUIHelper).Assembly && buttons.Length > 0
                && !buttons.Contains(nameof(UIWindow.onClose)) && ((Action)window.back).Method.DeclaringType == typeof(UIWindow);
        }
    }

    private static IEnumerable<string> findUnset(Component component)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (Type? type = component.GetType(); type is not null && type.Assembly != typeof(Component).Assembly; type = type.BaseType)
        {
            foreach (FieldInfo field in type.GetFields(own))
            {
                if (!field.FieldType.IsValueType && field.GetValue(component) is null && s_nullability.Create(field).ReadState == NullabilityState.NotNull)
                    yield return $"{type.Name}.{field.Name} on '{component.Owner.Path}' is not set";
            }
        }
    }
}
